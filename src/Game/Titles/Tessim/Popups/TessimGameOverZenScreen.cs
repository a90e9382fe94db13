using Game;
using static Game.Look;

namespace Tessim;

/// <summary>The end of a quiet game: its score, the best one, and the next game one tap away.</summary>
public sealed class TessimGameOverZenScreen : Popup
{
    const float ReviewSeconds = 0.15f;

    readonly OpacityGroup contentGroupRoot = new();

    public override bool HearsBackKey => false;

    protected override SceneObject View()
    {
        var review = Disc("Review", "eyes", 66);
        review.Object.Add(new HeldButton(isHeld => contentGroupRoot.FadeTo(isHeld ? 0.02f : 1, ReviewSeconds)));
        return new SceneObject("content")
        {
            contentGroupRoot,
            Card(800,
                Heading(Localization.Localize("no_more_space_upper", "NO MORE SPACE"), 70),
                Heading(LocalNumbers.Show(MorvanePlayer.Instance.zenModeScoreCurrent), 170, name: "Score"),
                Paragraph(string.Format(Localization.Localize("best_#_upper", "BEST: {0}"), LocalNumbers.Show(MorvanePlayer.Instance.zenModeScoreBest)), 56, name: "Best"),
                Push("PlayAgain", Localization.Localize("play_again_upper", "PLAY AGAIN"), Tone.Action, OnClickRestartLevel),
                InRow(40, review, HomeButton())),
        }.Fill();
    }

    SceneObject HomeButton()
    {
        var home = Disc("Home", "home", 66);
        home.Clicked = () =>
        {
            Close();
            App.Meta.LoadScene(SceneType.Lobby, immediate: false);
        };
        return home.Object;
    }

    void OnClickRestartLevel()
    {
        Close();
        GamePlay.Instance!.Restart();
    }

    /// <summary>Tells when the finger comes and goes.</summary>
    sealed class HeldButton(Action<bool> changed) : Component, IPointerDown, IPointerUp
    {
        void IPointerDown.OnPointerDown(PointerEvent e) => changed(true);
        void IPointerUp.OnPointerUp(PointerEvent e) => changed(false);
    }
}
