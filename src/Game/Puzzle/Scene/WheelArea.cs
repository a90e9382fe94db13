/*
 * Builds the wheel, the word preview and the swipe input as siblings under one filling object, and
 * wires them together by reference. The board, the wheel and the swipe share a single TextPreview,
 * so all three work on the same shown word. The line hangs under the wheel's centre, while the
 * swipe that holds it stands outside the wheel. GameScene creates the board first, because View
 * sets the board's preview.
 */
namespace Game;

/// <summary>The letter wheel, the line over it, and the word above.</summary>
static class WheelArea
{
    /// <summary>Of the wheel's disc, when the letters' ring has its design size.</summary>
    const float DiscSize = 770;

    /// <summary>What the tools beside it need of a narrow half.</summary>
    const float CornersInWide = 80;

    public static SceneObject View(AnswerBoard board)
    {
        var (preview, message) = (TextPreview.View(), GameplayMessage.View());
        var fader = new FadeCanvasGroup { duration = 0.3f };
        var wheel = new LetterWheel
        {
            textPreview = board.textPreview = preview.Get<TextPreview>(),
            swipeLettersMessage = message.Get<GameplayMessage>(),
            centerPoint = new SceneObject("Letters") { Disc() },
            myFader = fader,
        };
        var burst = new LineDrawerParticles { particleSystem = ParticleEffects.StarBurst with { Burst = 6, Below = [] } };
        var line = new SceneObject("Line") { Skin.Current.Line(), new SwipeLine { Needle = Skin.Current.Needle() } };
        wheel.centerPoint.Add(line);
        var place = GameArea.Wheel(new SceneObject("Wheel") { new OpacityGroup { Alpha = 0 }, fader, wheel, wheel.centerPoint });
        // Counts on the size that GameArea.Wheel's own arrangement has just set: a wide half loses
        // 80 of its width, a narrow window nothing. Without that fresh size each pass would shrink
        // the wheel further.
        place.Arrange(isWide => place.SizeDelta -= new Vector2(isWide ? CornersInWide : 0, 0));
        return new SceneObject("WheelArea")
        {
            place,
            GameArea.Preview(new SceneObject("PreviewArea") { message, preview }),
            new SceneObject("WheelSwipe")
            {
                new WheelSwipe { textPreview = wheel.textPreview, lineRenderer = line.Get<SwipeLine>()!, lineDrawerParticles = burst },
                burst,
                new LineKeyboardInput(),
            },
        }.Fill();
    }

    static SceneObject Disc()
    {
        var disc = new SceneObject("disc") { new AnimatedTransitionUIElement { outDelay = 0.3f } };
        disc.Size = new(DiscSize);
        return disc;
    }
}
