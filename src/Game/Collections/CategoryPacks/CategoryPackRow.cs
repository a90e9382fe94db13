/*
 * Draws one pack in the list of packs. View builds all the parts for both states, owned and
 * locked, and Show fills them for a given pack and switches on those that apply. Show sets each
 * changing part both ways, so a row that is given another pack keeps nothing of the last one. It
 * also marks the pack as seen.
 */
using static Game.Look;

namespace Game;

/// <summary>A pack in the list: its progress when it is the player's, else its price.</summary>
sealed class CategoryPackRow(Action<CategoryPackInfo> choose) : ListRow<CategoryPackInfo>
{
    const float BarWidth = 470;

    /// <summary>
    /// Null until View has run, so Show must come after it.
    /// </summary>
    Shape face = null!;
    Image icon = null!, done = null!;
    Label title = null!, price = null!, time = null!;
    Meter progress = null!;
    SceneObject owned = null!, locked = null!, news = null!;
    PushButton button = null!;

    static CategoryPacksManager Packs => CategoryPacksManager.Instance!;

    protected override SceneObject View()
    {
        face = CardFace(44);
        title = Heading(size: 56, name: "title");
        title.FitLine(56, 26);
        title.Align = Align.Left;
        progress = Meter.View("progress", BarWidth, 44);
        owned = new SceneObject("owned") { progress.Object }.At(-235, 0, Anchors.Center);
        price = Heading(size: 56, color: Palette.DeepAccent);
        locked = new SceneObject("locked") { new Row { Spacing = 12, Align = Align.Center }, Icon("coin", 64), price };
        locked.Pivot = new(0, 0.5f);
        time = Paragraph(size: 36, name: "time");
        // Reads Item at the moment of the click, so the button chooses the pack the row holds
        // then, not the one it had when it was built.
        button = new PushButton { Clicked = () => choose(Item) };
        var view = new SceneObject("pack")
        {
            face, button, new ButtonSound(),
            (icon = Icon("paw", 136)).Object.At(110, 4, Anchors.Left),
            title.Object.Fill(210, 24, 180, 106),
            new SceneObject("state") { owned.At(BarWidth / 2, 0, Anchors.Left), locked.At(0, 0, Anchors.Left), time.Object.At(330, 0, Anchors.Left) }.Fill(210, 110, 60, 26),
            (done = Icon("check-sign", 104)).Object.At(-96, 0, Anchors.Right),
            (news = NewsMark(64)).At(-40, -30, Anchors.TopRight),
        };
        return view;
    }

    protected override void Show(CategoryPackInfo pack)
    {
        // The size is 0 where the player's language has no words for the pack; such a pack never
        // counts as completed and gets no check sign.
        var (isOwned, isCompleted, size) = (Packs.IsPackOwned(pack.packId), Packs.IsPackCompleted(pack.packId), Packs.SizeOf(pack.packId));
        button.Object.Name = $"Pack{pack.packId}";
        face.Outline = new(8, isOwned ? pack.color : Palette.SandEdge);
        // Takes the place of the paw that View puts in as a first picture.
        icon.Sprite = Resources.Sprite("icons/" + pack.icon);
        title.Text = pack.FullTitle;
        title.Color = isOwned ? pack.color : Palette.Ink;
        owned.Active = isOwned;
        locked.Active = !isOwned;
        done.Object.Active = isCompleted;
        price.Text = pack.cost == 0 ? Localization.Localize("free_upper", "FREE") : LocalNumbers.Show(pack.cost);
        // The time left matters only for buying: ownership doesn't look at the dates, so an owned
        // seasonal pack shows no countdown.
        time.Object.Active = !isOwned && pack.IsTimeLimited;
        time.Text = Countdown.Short(pack.ExpiryDate - DateTimeCheat.UtcNow);
        progress.Show(Packs.GetPackProgress(pack.packId), size);
        // Must be read before the next line, which marks the pack as seen. The news mark therefore
        // appears the first time a pack is shown, and is gone when Show runs for it again.
        news.Active = Packs.IsPackNewlyDiscovered(pack);
        Packs.SetPackDiscovered(pack);
    }
}
