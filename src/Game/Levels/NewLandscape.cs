using System.Collections;
using static Game.Look;

namespace Game;

/// <summary>When a chapter has ended, the landscape of the next one comes over the old board, clear and bright, before the new board dims it.</summary>
static class NewLandscape
{
    const float ComeSeconds = 0.45f, ComposeSeconds = 1.3f, StaySeconds = 1.7f, Near = 1.1f, NameDrop = 420, PlaceDrop = 120;

    /// <param name="then">Follows when the player has seen it, or at once where the landscape stays the same.</param>
    public static void Show(Component owner, Action then)
    {
        if (Scenes.FindTagged(ScreenFaderV2.BackgroundTag) is not { } old || old.Get<Background>()?.Picture == Background.Current)
        {
            then();
            return;
        }
        old.Tag = "";
        var land = new SceneObject("Nearer") { new SceneObject("Landscape") { new Background { isAlive = true } }.Fill() }.Fill();
        var name = Caption(size: 120, name: "Chapter").Localize("chapter_upper_#", "CHAPTER {0}", fillings: $"{PlayMode.Progression.Chapter}");
        var place = Caption(Landscapes.NameOf(Background.Current), 76, name: "Place");
        place.Font = Skin.Current.NameFont;
        (name.Outline, place.Outline) = (new(12, Palette.Night), new(9, Palette.Night));
        var view = new SceneObject("NewLandscape") { new TouchArea(), land }.Fill();
        land.Add(new OpacityGroup { Alpha = 0 });
        old.Scene!.Add(view);
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.ShowChapters);
        var seconds = ComeSeconds;
        if (Skin.Current.Compose(land.GetBelow<Image>()!.Sprite!, Screen.WindowPoints, ComposeSeconds) is { } pieces)
        {
            seconds = ComposeSeconds;
            view.Add(pieces);
            pieces.SiblingIndex = 0;
            land.FadeTo(1, ComeSeconds).After(seconds);
        }
        else
        {
            land.Scale = new(Near);
            land.ScaleTo(1, seconds + StaySeconds).Ease(Ease.OutCubic);
            land.FadeTo(1, seconds);
        }
        // They want the new ground behind them.
        name.Object.Add(new Arrival(seconds - ComeSeconds / 2, fromY: 90));
        place.Object.Add(new Arrival(seconds, fromY: -70));
        view.Add(name.Object.At(0, -NameDrop, Anchors.Top));
        view.Add(place.Object.At(0, -NameDrop - PlaceDrop, Anchors.Top));
        owner.StartRoutine(GoOn());

        IEnumerator GoOn()
        {
            yield return Patience.Until(Clock.Now + seconds + StaySeconds);
            then();
        }
    }
}
