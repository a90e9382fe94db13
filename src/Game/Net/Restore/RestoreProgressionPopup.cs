/*
 * Runs signing in as a small state machine on a single card. OnCreated listens to the manager and
 * picks the first state; after that, buttons and the manager's events lead to UpdateState, which
 * notes the state and rebuilds the page. Wait covers the time between a request and its answer
 * without changing the state, so that Fail knows where to return. An import that succeeded is
 * remembered until the popup is disabled, and only then is the lobby loaded again.
 */
using static Game.Look;

namespace Game;

/// <summary>Leads the player through signing in, choosing between two states of progress, and signing out: one page after the other on one card.</summary>
public sealed partial class RestoreProgressionPopup : Popup
{
    const float Width = 900;

    /// <summary>
    /// A new member needs its own arm in UpdateState, or it silently shows the welcome page.
    /// </summary>
    public enum State { InitLogin, EmailLogin, ConfirmEmail, PreviousProgression, Login, ConfirmLogout, Reminder, ConfirmKeep, SignedOut }

    /// <summary>
    /// The card holds this one object for the popup's whole life; Show exchanges only its children.
    /// </summary>
    readonly SceneObject page = new("page") { new Column { Spacing = 34, Align = Align.Center } };
    /// <summary>
    /// While the ring turns, this still names the page from which the request was made.
    /// </summary>
    State currentState;
    bool wasImported;

    /// <summary>Begins by telling what signing in is good for.</summary>
    public bool IsReminder { get; init; }

    /// <summary>
    /// The popup relies on the manager existing before it is opened: the mark only quiets the
    /// compiler.
    /// </summary>
    static RestoreProgressManager Manager => RestoreProgressManager.Instance!;

    protected override SceneObject View() => Card(Width, page, Closer(Close));

    protected override void OnCreated()
    {
        Manager.OnImportResponded += Follow;
        Manager.OnServerError += Fail;
        // What the player may leave behind is kept as it is now.
        ServerHandler.Instance?.RequestDataFlush(immediate: false, reset: false);
        // The first condition that holds wins. A waiting choice of progress comes before all else,
        // even for a reminder, and a reminder comes before the signed-in page, even if the player
        // is logged in.
        UpdateState(Manager.previousProgression != null ? State.PreviousProgression : Manager.IsSignedOutElsewhere ? State.SignedOut : IsReminder ? State.Reminder : Manager.IsLoggedIn ? State.Login : State.InitLogin);
    }

    /// <summary>
    /// Mirrors OnCreated: a handler left behind would let the manager call, and keep alive, a popup
    /// that is gone.
    /// </summary>
    protected override void OnDestroyed()
    {
        Manager.OnImportResponded -= Follow;
        Manager.OnServerError -= Fail;
    }

    protected override void OnDisabled()
    {
        // Everything on the screen belongs to the player of before.
        if (wasImported)
            App.Meta.LoadScene(SceneType.Lobby, immediate: false);
    }

    void Follow(ServerResponse response)
    {
        // Once true it stays true, so a later answer of another kind can't cancel the reload of
        // the lobby.
        wasImported |= response == ServerResponse.ImportSuccess;
        // ImportSuccess has no arm of its own: like other answers it ends on the signed-in or the
        // welcome page, as the manager's login status says.
        UpdateState(response switch
        {
            ServerResponse.WaitingVerification => State.ConfirmEmail,
            ServerResponse.PreviousProgression => State.PreviousProgression,
            _ => Manager.IsLoggedIn ? State.Login : State.InitLogin,
        });
    }

    void Fail(bool isConnection)
    {
        if (isConnection)
        {
            // The popup opened after the message is a new one: it chooses its first page afresh,
            // and IsReminder is false in it.
            Popups.OpenNext(Message.InternetRequired(then: () => Popups.OpenNext(new RestoreProgressionPopup())));
            Close();
            return;
        }
        // A refused choice isn't offered again; the player has to sign in anew to get it back.
        if (currentState is State.PreviousProgression or State.ConfirmKeep)
        {
            UpdateState(State.EmailLogin);
            Say(Localization.Localize("offer_ended", "It's been a while: please sign in again to go on from there."));
            return;
        }
        // Setting the same state again isn't idle: it replaces the waiting ring by the page the
        // player came from. In states without a text below, such as ConfirmLogout, the page
        // returns without a word.
        UpdateState(currentState);
        if (currentState == State.ConfirmEmail)
            Say(Localization.Localize("email_code_error", "We're Sorry, the code didn't match. Input the right code or try resending another one."));
        else if (currentState == State.EmailLogin)
            Say(Localization.Localize("try_again_later", "That doesn't work right now. Please try again later."));
    }

    /// <summary>
    /// PreviousProgression and ConfirmKeep may be entered only while the manager holds a
    /// previousProgression, because their pages read its level and coins.
    /// </summary>
    void UpdateState(State state)
    {
        currentState = state;
        Show(state switch
        {
            State.EmailLogin => EmailEntry(),
            State.ConfirmEmail => CodeEntry(),
            State.PreviousProgression => Offer(Manager.previousProgression!),
            State.ConfirmKeep => Keep(Manager.previousProgression!),
            State.SignedOut => SignedOut(),
            State.Login => SignedIn(),
            State.ConfirmLogout => SigningOut(),
            State.Reminder => Reminder(),
            _ => Welcome(),
        });
    }

    void Show(params SceneObject?[] parts)
    {
        page.DestroyChildren();
        foreach (var part in parts)
            page.Add(part);
    }

    /// <summary>Until the answer is there.</summary>
    void Wait(Action request)
    {
        var (title, text) = currentState switch
        {
            State.ConfirmEmail or State.PreviousProgression or State.ConfirmKeep => (Localization.Localize("updating_progress_upper", "UPDATING PROGRESS"),
                Localization.Localize("updating_loading_text", "Please wait while we update your progress. It may take a while.")),
            State.ConfirmLogout => (Localization.Localize("logout_upper", "LOGOUT"),
                Localization.Localize("logout_loading_text", "Please wait while we update your saved progress. It may take a while.")),
            _ => (Localization.Localize("checking_progress_upper", "CHECKING PROGRESS"),
                Localization.Localize("loading_text", "Please wait while we check your saved progress. It may take a while.")),
        };
        // The ring has to be up before the request runs. Should an answer come at once, the other
        // order would cover its page with a ring that nothing takes away.
        var ring = new SceneObject("waiting") { new WaitingRing { Color = Palette.Accent } };
        ring.Size = new(150);
        Show(Heading(title).Object, ring, Paragraph(text).Object);
        request();
    }
}
