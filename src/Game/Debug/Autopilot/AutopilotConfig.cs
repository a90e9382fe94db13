namespace varnholt.Autopilot
{
    /// <summary>Where the automatic player's reports go, beside its own folder. Nowhere without an address.</summary>
    public sealed class AutopilotConfig
    {
        /// <summary>With "https", such as "https://automation.example".</summary>
        public string serverUrl = "";

        /// <summary>What the server asks for in each report.</summary>
        public string accessValue = "";

        /// <summary>The only key that the server may have: its public-key record in Base64.</summary>
        public string PUB_KEY = "";
    }
}

namespace Game
{
    public partial class AppConfigs
    {
        public varnholt.Autopilot.AutopilotConfig autopilotConfig = new();
    }
}
