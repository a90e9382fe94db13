namespace varnholt.sweepstakes
{
    /// <summary>Which prize service the title uses, and how it signs there. Without an address it is the game server's own, where each installation signs with its own secret.</summary>
    public sealed class SweepstakesConfig
    {
        public string serverUrl = "", apiKey = "", apiSecret = "";
        public int campaignId = 1;
    }
}

namespace Game
{
    public partial class AppConfigs
    {
        public varnholt.sweepstakes.SweepstakesConfig sweepstakesConfig = new();
    }
}
