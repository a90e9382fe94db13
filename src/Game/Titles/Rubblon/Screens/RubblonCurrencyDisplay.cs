/*
 * Shows a balance on a plate with icon, caption and amount. Both builds the two plates through
 * View, which must run before the first frame because it creates the icon. From then on OnFrame
 * asks SweepstakesController for the value in each frame and starts a count when it differs from
 * the last one, so nobody has to report a change.
 */
using Game;
using static Game.Look;

namespace Rubblon;

public enum CurrencyTypes { ScratchCash, RealCash }

/// <summary>One of the two purses: what buys cards, and what was won. It looks for itself what it has to show, and counts up or down to it.</summary>
public sealed class RubblonCurrencyDisplay(CurrencyTypes type) : Component
{
    const float Width = 300, Height = 100, IconSize = 84, CountSeconds = 0.5f, FromRight = 44, Gap = 24;

    readonly Label amount = Heading("", 50, name: "amount");
    SceneObject icon = null!;
    /// <summary>
    /// The value last counted towards, not what the label reads on the way; null until the first
    /// one arrives.
    /// </summary>
    decimal? shown;
    Tween? count;

    /// <summary>Both, where players look for what they own.</summary>
    public static SceneObject Both(Action? scratchCash = null, Action? bank = null) => new SceneObject("Purses")
    {
        new RubblonCurrencyDisplay(CurrencyTypes.ScratchCash).View("ScratchCash", "ticket", Localization.Localize("rvk_to_scratch", "TO SCRATCH"), scratchCash).At(-FromRight - Gap - Width * 1.5f, -TopLine, Anchors.TopRight),
        new RubblonCurrencyDisplay(CurrencyTypes.RealCash).View("Bank", "bank", Localization.Localize("rvk_to_keep", "TO KEEP"), bank).At(-FromRight - Width / 2, -TopLine, Anchors.TopRight),
    }.Fill();

    /// <summary>
    /// The icon of the first purse found for RealCash, or null while there is none.
    /// </summary>
    public static SceneObject? Bank => Scenes.FindAll<RubblonCurrencyDisplay>().FirstOrDefault(display => display.Type == CurrencyTypes.RealCash)?.icon;

    /// <summary>
    /// Lets the static Bank ask other displays, as a constructor parameter can't be reached from
    /// outside its own instance.
    /// </summary>
    CurrencyTypes Type => type;

    /// <summary>
    /// A hundred Glintmotes make one dollar; BankCash is taken as it is.
    /// </summary>
    decimal Value => type == CurrencyTypes.ScratchCash ? SweepstakesController.Instance.Glintmotes / 100 : SweepstakesController.Instance.BankCash;

    SceneObject View(string name, string picture, string text, Action? tapped)
    {
        var caption = Paragraph(text, 28, Palette.DeepAccent, "caption");
        icon = Icon("rubblon-" + picture, IconSize).Object;
        foreach (var label in new[] { caption, amount })
            label.Align = Align.Right;
        amount.FitLine(50, 24);
        caption.FitLine(28, 16);
        var view = new SceneObject(name) { this, Skin.Current.Field(26), icon.At(IconSize * 0.58f, 0, Anchors.Left), caption.Object.Fill(IconSize + 8, 8, 20, 58), amount.Object.Fill(IconSize + 12, 36, 20, 6) };
        view.Size = new(Width, Height);
        // Without an action the plate gets neither button nor sound.
        if (tapped != null)
        {
            view.Add(new PushButton { Clicked = tapped });
            view.Add(new ButtonSound());
        }
        return view;
    }

    protected override void OnFrame()
    {
        if (!SweepstakesController.Instance.IsReady)
        {
            amount.Text = "…";
            return;
        }
        var value = Value;
        if (value == shown)
            return;
        // Two counts at once would both write the label.
        count?.Kill();
        // The first value appears at once; later ones run for half a second from the last target,
        // rounded to cents on the way.
        count = Tweens.Count(shown ?? value, value, shown == null ? 0 : CountSeconds, now => amount.Text = Dollars(decimal.Round(now, 2))).On(this);
        // Only a gain makes the icon jump: comparing with null is false, so the first value
        // doesn't.
        if (shown < value)
            icon.PunchScale(0.25f, 0.4f);
        // Set now and not when the count ends, or each frame until then would start it anew.
        shown = value;
    }

    public static string Dollars(decimal value) => "$" + value.ToString(GameEcon.numberFormatDecimal, LocalNumbers.Format);
}
