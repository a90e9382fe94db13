/*
 * Plays the part of a social network with an account kept in the preferences. The app calls in by
 * method name; sign-in and requests are answered by messages to the receiver that init named, so
 * init has to come first. logIn asks for a name through TestSignInSheet, while signIn takes the
 * name from the call; both store the account through Enter before the receiver hears of it.
 */
using System.Collections;

namespace Game;

/// <summary>The social network as far as a computer has one: an account that exists only here, without friends and with a drawn picture. Its sheet says so.</summary>
sealed class TestAccount : INativePlugin
{
    /// <summary>
    /// The keys in the preferences, not values. Whether Id is there is what counts as being logged
    /// in.
    /// </summary>
    const string Id = "test_account_id", FirstName = "test_account_name";
    /// <summary>
    /// How many drawn pictures there are. The character codes of an id are summed and the remainder
    /// picks one from 0 to 11: for the id "1" the code is 49, and 49 % 12 = 1 gives people/1.
    /// </summary>
    const int People = 12;

    string receiver = "";

    public object? Call(string method, params object?[] arguments)
    {
        // The arguments are matched by number and type, so a null where a string is expected ends
        // in the exception.
        switch (method, arguments)
        {
            case ("init", [string receiver]):
                this.receiver = receiver;
                return null;
            case ("isLoggedIn", []):
                return Preferences.Has(Id);
            case ("userId", []):
                return Preferences.GetText(Id);
            case ("picture", [string id]):
                return PictureOf(id);
            case ("logIn", _):
                OpenSheet();
                return null;
            case ("signIn", [string name]):
                Enter(NewId(), name);
                NativeMessages.Send(receiver, "OnFacebookLogin");
                return null;
            case ("signOut", []):
                Preferences.Delete(Id);
                Preferences.Delete(FirstName);
                return null;
            case ("request", [string query]):
                // The query goes back along with its answer, so that the receiver can tell which
                // request is meant.
                NativeMessages.Send(receiver, "OnFacebookAnswer", Json.Write(new Dictionary<string, object?> { ["query"] = query, ["answer"] = Answer(query) }));
                return null;
            default:
                throw new MissingMethodException(nameof(TestAccount), method);
        }
    }

    /// <summary>Every computer draws the same one for an account.</summary>
    internal static Sprite? PictureOf(string id) => Resources.Sprite($"people/{id.Sum(digit => digit) % People}");

    void OpenSheet()
    {
        // Drawn before the sheet opens, so that the picture shown there is the one the account
        // will have.
        var id = NewId();
        // The game counts as out of focus while the sheet is open; Closed gives the focus back.
        Loop.SetFocus(false);
        Popups.Open(new TestSignInSheet
        {
            Picture = PictureOf(id),
            SignedIn = name => Enter(id, name),
            Closed = () =>
            {
                Loop.SetFocus(true);
                // Sent after a cancel too. The message only says that the sheet is gone, and
                // isLoggedIn tells how it ended.
                NativeMessages.Send(receiver, "OnFacebookLogin");
            },
        });
    }

    /// <summary>
    /// Ten digits: the upper bound is excluded, so the highest is 9,999,999,999.
    /// </summary>
    static string NewId() => Random.Shared.NextInt64(1_000_000_000, 10_000_000_000).ToString();

    static void Enter(string id, string name)
    {
        Preferences.SetText(Id, id);
        Preferences.SetText(FirstName, name);
        PreferenceSaver.SavePlayerPrefs();
    }

    /// <summary>
    /// Only the path before the question mark counts: "/me?fields=first_name" is answered as "/me".
    /// An unknown path gives null, which is still sent as the answer.
    /// </summary>
    static IDictionary? Answer(string query) => query.Split('?')[0] switch
    {
        "/me/friends" => new Dictionary<string, object> { ["data"] = Array.Empty<object>() },
        "/me" => new Dictionary<string, object>
        {
            ["first_name"] = Preferences.GetText(FirstName),
            ["picture"] = new Dictionary<string, object> { ["data"] = new Dictionary<string, object> { ["is_silhouette"] = false } },
        },
        _ => null,
    };
}
