using System.Collections;
using SkiaSharp;
using static Game.Look;

namespace Game;

/// <summary>When a chapter has ended, the landscape of the next one comes over the old board, clear and bright, before the new board dims it.</summary>
static class NewLandscape
{
    const float ComeSeconds = 0.45f, StaySeconds = 1.7f, Near = 1.1f, NameDrop = 420, PlaceDrop = 120;

    static readonly SKColor outline = Palette.Hex("#4A5C99");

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
        (name.Outline, place.Outline) = (new(12, outline), new(9, outline));
        name.Object.Add(new Arrival(ComeSeconds / 2, fromY: 90));
        place.Object.Add(new Arrival(ComeSeconds, fromY: -70));
        var view = new SceneObject("NewLandscape") { new OpacityGroup { Alpha = 0 }, new TouchArea(), land, name.Object.At(0, -NameDrop, Anchors.Top), place.Object.At(0, -NameDrop - PlaceDrop, Anchors.Top) }.Fill();
        old.Scene!.Add(view);
        AudioController.Sounds?.PlayGeneralSound(AudioDefinition.GeneralClip.ShowChapters);
        land.Scale = new(Near);
        land.ScaleTo(1, ComeSeconds + StaySeconds).Ease(Ease.OutCubic);
        view.FadeTo(1, ComeSeconds);
        owner.StartRoutine(GoOn());

        IEnumerator GoOn()
        {
            yield return Patience.Until(Clock.Now + ComeSeconds + StaySeconds);
            then();
        }
    }
}
