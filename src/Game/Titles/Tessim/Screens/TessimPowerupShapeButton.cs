/*
 * Turns a drag from the button into a powerup move. OnBeginDrag calls EnterMode, which checks that
 * the powerup can be used, and from then on the pointer events go to shapePiece, the unseen piece
 * made beforehand; releasing it ends in LeaveMode. IsModeOn is true between the two, and the
 * buttons hear of the change through OnPowerupMode, so that the others are locked meanwhile.
 * Subclasses can alter when the button is unlocked and what the Dimmer is given.
 */
using Game;
using static Game.Look;

namespace Tessim;

/// <summary>A helper below the tray: dragged onto the board it does its work, tapped it explains itself.</summary>
public class TessimPowerupShapeButton(PowerUpType type) : Component, IPointerDown, IPointerUp, IBeginDrag, IDrag
{
    const float Width = 268, Height = 150, IconSize = 104;

    /// <summary>
    /// Its Interactable does double duty: it allows the tap and is also what OnBeginDrag asks
    /// before a drag may start.
    /// </summary>
    readonly PushButton myButton = new();
    readonly Label priceLabel = Plaster.Number("", 48, "price");
    readonly SceneObject priceIcon = Look.Icon("coin", 50).Object, lockOverlay = Look.Icon("lock", 56).Object;

    ShapeInfo? shapePiece;
    bool isPowerupUsed, isInputInterrupted, isUnlocked = true;

    public bool IsModeOn { get; private set; }

    public SceneObject Icon { get; } = Look.Icon(type switch { PowerUpType.Bomb => "bomb", PowerUpType.Fill => "rainbow", _ => "wastebasket" }, IconSize).Object;

    PowerUpType Type => type;

    static GamePlay Play => GamePlay.Instance!;
    static int TutorialLevelOf(PowerUpType type) => MorvaneGameEcon.Instance.GetPowerupTutorialLevel(type);

    public static TessimPowerupShapeButton View(TessimPowerupShapeButton button, string name)
    {
        button.priceLabel.Object.Size = new(96, 60);
        button.myButton.Clicked = () => Popups.Open(new TessimPowerupInfoPopup(button.Type));
        var place = new SceneObject(name)
        {
            button, Plaster.Plate(34), button.myButton, new ButtonSound(),
            button.Icon.At(66, 0, Anchors.Left),
            button.priceIcon.At(-120, 0, Anchors.Right),
            button.priceLabel.Object.At(-58, 0, Anchors.Right),
            button.lockOverlay.At(88, -34, Anchors.Left),
        };
        place.Size = new(Width, Height);
        return button;
    }

    /// <summary>
    /// Open from the lesson's level itself. With a lesson at level 12, level 12 is unlocked with
    /// the lesson still due, and from level 13 on OnLevelInitialized marks it as done.
    /// </summary>
    protected virtual bool IsUnlockedIn(Level level) => level.levelId >= TutorialLevelOf(type);

    protected override void OnStarted()
    {
        Play.OnLevelDataInitialized += OnLevelInitialized;
        Play.OnPowerupMode += OnPowerupMode;
        Play.OnPowerupUsed += OnPowerupUsed;
    }

    void OnLevelInitialized(Level level)
    {
        isUnlocked = IsUnlockedIn(level);
        (lockOverlay.Active, myButton.Interactable) = (!isUnlocked, isUnlocked);
        // Who is past it never gets the lesson.
        if (type != PowerUpType.Trash && TutorialLevelOf(type) < level.levelId)
            MorvanePlayer.Instance.SetTutorialStatus(TutorialSteps.Of(type), true);
        RefreshPriceLabel();
        this.DelayedCallEndOfFrame(CreatePowerupShapeObject);
    }

    public void RefreshPriceLabel()
    {
        // A locked button names the level that opens it, so being free counts only once unlocked;
        // the coin is shown just with a real cost.
        var isFree = isUnlocked && GamePlay.IsFree(type);
        priceLabel.Text = !isUnlocked ? string.Format(Localization.Localize("level_#_upper", "LEVEL {0}"), TutorialLevelOf(type))
            : isFree ? Localization.Localize("free_upper", "FREE")
            : LocalNumbers.Show(MorvaneGameEcon.Instance.GetPowerupCost(type));
        priceIcon.Active = isUnlocked && !isFree;
        (priceLabel.Object.Width, priceLabel.Object.X) = priceIcon.Active ? (92, -56) : (122, -78);
    }

    /// <summary>The piece waits unseen on the button.</summary>
    void CreatePowerupShapeObject()
    {
        shapePiece.OrNone()?.Object.Destroy();
        shapePiece = type switch
        {
            PowerUpType.Bomb => new PowerupBombShapeInfo(ShapeSource.PowerupButton),
            PowerUpType.Fill => new PowerupFillShapeInfo(ShapeSource.PowerupButton),
            _ => new PowerupTrashShapeInfo(),
        };
        shapePiece.Init(Object, alpha: 0);
    }

    /// <summary>False when the player can't pay.</summary>
    bool EnterMode()
    {
        if (!Play.CanUsePowerup(type, showStoreIfOOC: true))
            return false;
        // Set before the others are told: OnPowerupMode runs on this button too and, during the
        // mode, keeps it interactable only if IsModeOn is true.
        IsModeOn = true;
        Play.TellPowerupMode(true);
        OnModeEntered();
        return true;
    }

    void LeaveMode()
    {
        if (!IsModeOn)
            return;
        IsModeOn = false;
        OnModeExit();
        if (isPowerupUsed)
            CreatePowerupShapeObject();
        isPowerupUsed = false;
        Play.TellPowerupMode(false);
    }

    protected virtual void OnModeEntered() => Dimmer.Show(GameBoardGenerator.Instance!.Object, Object);
    protected virtual void OnModeExit() => Dimmer.Hide();

    void OnPowerupMode(bool isEntered)
    {
        myButton.Interactable = isUnlocked && (!isEntered || IsModeOn);
        if (!isEntered)
            RefreshPriceLabel();
    }

    void OnPowerupUsed(PowerUpType used)
    {
        // Counts only a use of this type during this button's own drag. The |= keeps an earlier
        // true when a further event comes in.
        isPowerupUsed |= used == type && IsModeOn;
        this.DelayedCallEndOfFrame(RefreshPriceLabel);
    }

    void IPointerDown.OnPointerDown(PointerEvent e) { }

    void IBeginDrag.OnBeginDrag(PointerEvent e)
    {
        if (myButton.Interactable && EnterMode())
            shapePiece?.OnDragBegun(e);
    }

    void IDrag.OnDrag(PointerEvent e)
    {
        if (IsModeOn)
            shapePiece?.OnDragged(e);
    }

    void IPointerUp.OnPointerUp(PointerEvent e)
    {
        if (!IsModeOn)
            return;
        // The release comes first: a use is noted in OnPowerupUsed only while IsModeOn is still
        // true, and LeaveMode needs that note to make a new piece.
        shapePiece?.OnReleased(e);
        LeaveMode();
    }

    /// <summary>A drag that another window cut off never leaves the screen dimmed.</summary>
    protected override void OnFocus(bool focused)
    {
        // Losing focus only notes an open drag; the mode is left on return, without OnReleased. If
        // the pointer went up in between, LeaveMode finds the mode off and returns.
        if (!focused)
            isInputInterrupted = IsModeOn;
        else if (isInputInterrupted)
        {
            LeaveMode();
            isInputInterrupted = false;
        }
    }
}
