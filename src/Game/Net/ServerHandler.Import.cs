using System.Collections;

namespace Game;

/// <summary>What the help desk can do: move a player to this device by a link code, and have the app run a command that it allows.</summary>
public partial class ServerHandler
{
    const string ONSERVERIMPORTRESPONDED = "OnServerImportResponded", ONSERVERIMPORTFAILED = "OnServerImportFailed";

    /// <summary>By the name of their class and their own, such as "Store.Refresh". Nothing else can be run from outside.</summary>
    public static readonly Dictionary<string, Action<IList>> Commands = [];

    /// <param name="supportId">The code of the player who is to go on here.</param>
    public void importProgress(string supportId, string linkCode)
    {
        var body = new OrderedDictionary<string, object?> { ["link_code"] = linkCode, ["support_id"] = supportId, ["user_id"] = Player.id };
        if (CompanyDevices.CompanyDevice())
            body["force_valid"] = App.Configuration.appConfig.testDeviceAccess;
        App.ApiRequester?.DoPost("/api/imports", body, OnImportProgressResponse, TimeOut);
    }

    /// <summary>The player is the other one from now on, at the server too.</summary>
    internal void TakePlayer(IDictionary answer)
    {
        (Player.Properties.imported, Player.Properties.oldSupportId, Player.id) = (true, Player.support, Player.NoId);
        PaidCalls.Forget();
        UpdatedFromServer(answer, forceUpdate: true);
        NotificationCenter.DefaultCenter.PostNotification(this, ONSERVERIMPORTRESPONDED, new() { ["response"] = answer });
    }

    void OnImportProgressResponse(string method, IDictionary? response)
    {
        if (response?["success"] is true)
        {
            TakePlayer(response);
            return;
        }
        Log.Info("OnImportProgressResponse ONSERVERIMPORTFAILED");
        NotificationCenter.DefaultCenter.PostNotification(this, ONSERVERIMPORTFAILED);
    }

    /// <param name="cmd">JSON: "cmd" and "mtd" name the command, "prms" lists what it is given.</param>
    public void ProcessCommand(string cmd)
    {
        var command = new ServerRecord(Json.Read(cmd) as IDictionary);
        try
        {
            Commands[$"{command.Text("cmd")}.{command.Text("mtd")}"](command.Value("prms") as IList ?? Array.Empty<object>());
        }
        catch (Exception exception)
        {
            Log.Error($"ServerHandler.ProcessCommand failed on {cmd} :: {exception.Message}");
        }
    }
}
