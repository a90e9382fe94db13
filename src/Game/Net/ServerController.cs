using System.Collections;

namespace Game;

/// <summary>The word features' way to the game server: sorts out what was refused before a caller sees it.</summary>
public sealed class ServerController : Singleton<ServerController>
{
    const string WG_SERVER_UPDATE = "OnServerUpateNotification";
    const int TimeOut = 10;

    public enum RequestType { GET = 0, POST = 1, PUT = 2, DELETE = 3 }

    Action<IDictionary>? dataFilter;
    Task<WordMeanings>? builtIn;

    /// <summary>Sees every accepted answer before its caller.</summary>
    public void RegisterDataFilter(Action<IDictionary>? callback) => dataFilter = callback;

    /// <summary>Brings the word as "lookup", its "lexical_category" and its "definition" under "definition". What the server doesn't tell, the game itself may know.</summary>
    public void GetWordDefinition(string word, Action<IDictionary> callback, Action<IDictionary?>? onFailure)
    {
        if (ServerHandler.Instance is { AllowServerConnection: true } && JsonApiRequester.Reachable())
            DoRequest(RequestType.GET, "/api/word/definitions/" + Uri.EscapeDataString(word), null, callback, doPostUpdate: true, AskBuiltIn);
        else
            AskBuiltIn(null);

        void AskBuiltIn(IDictionary? refusal) => StartRoutine(GetBuiltInDefinition(word, callback, () => onFailure?.Invoke(refusal)));
    }

    IEnumerator GetBuiltInDefinition(string word, Action<IDictionary> callback, Action onFailure)
    {
        builtIn ??= Task.Run(() => new WordMeanings(Resources.Bytes(WordMeanings.Path) ?? []));
        yield return Wait.For(() => builtIn.IsCompleted);
        if (builtIn.Result.Find(word) is { } meaning)
            callback(new Hashtable
            {
                ["success"] = true,
                ["definition"] = meaning.ToRecord(),
            });
        else
            onFailure();
    }

    public void DoRequest(RequestType verb, string uri, IDictionary? requestParameters, Action<IDictionary>? onCompleteCallback, bool doPostUpdate, Action<IDictionary?>? failureCallback)
    {
        if (App.ApiRequester is not { } server)
            return;
        switch (verb)
        {
            case RequestType.GET:
                server.DoGet(uri, Complete, destroy: true, requestParameters, TimeOut);
                break;
            case RequestType.POST:
                server.DoPost(uri, requestParameters, Complete, TimeOut, destroy: true);
                break;
            case RequestType.PUT:
                server.DoPut(uri, requestParameters, Complete, TimeOut, destroy: true);
                break;
            case RequestType.DELETE:
                server.DoDelete(uri, Complete, TimeOut, destroy: true, requestParameters);
                break;
        }

        void Complete(string url, IDictionary? answer)
        {
            if (!PreProcessFilter(uri, answer, failureCallback))
                return;
            onCompleteCallback?.Invoke(answer!);
            if (doPostUpdate)
                NotificationCenter.DefaultCenter.PostNotification(this, WG_SERVER_UPDATE);
        }
    }

    /// <summary>False when the caller isn't to see the answer: it was refused, or the server wants it thrown away.</summary>
    bool PreProcessFilter(string apiCall, IDictionary? response, Action<IDictionary?>? failure)
    {
        if (response == null || response["success"] is false)
        {
            failure?.Invoke(response);
            return false;
        }
        dataFilter?.Invoke(response);
        return response["data_flush"] is not true;
    }
}
