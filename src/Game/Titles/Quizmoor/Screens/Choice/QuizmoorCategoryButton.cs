/*
 * Draws one category poster and can turn it through other categories before it settles on its own.
 * View builds the scene and must run before Open or Reveal, which use the button and the marks
 * made there. Reveal locks the button and runs Turn, which reports through a callback when the
 * poster has landed. It doesn't unlock itself: the owner calls Open when the poster may be tapped.
 */
using System.Collections;
using Game;
using static Game.Look;
using static Game.Palette;

namespace Quizmoor;

/// <summary>A poster for one sub-category, with the player's rank in it and the live event for which it counts.</summary>
public sealed class QuizmoorCategoryButton : Component
{
    const float Width = 312, Height = 480, IconSize = 200, BadgeSize = 88, TurnSeconds = 0.08f, LongestTurning = 1.7f, SecondsForEach = 0.2f;

    static readonly Gradient[] faces = [new(Hex("#E85C90"), Hex("#A01C54")), new(Hex("#3AA4C0"), Hex("#12587C")), new(Hex("#F2A33C"), Hex("#B4560C"))];

    public required QuizmoorCategorySelectionInfo Offer;
    public required string ScriptName;
    public required Action Chosen;

    readonly Image icon = Icon("question-mark", IconSize);
    readonly Label name = Caption(size: 42, name: "name");
    PushButton push = null!;
    SceneObject extras = null!;

    public SceneObject View()
    {
        push = new PushButton { Clicked = Chosen };
        name.Size = 0;
        (name.MaxSize, name.MinSize, name.LineSpacing) = (44, 24, 1);
        name.Object.Size = new(Width - 50, 100);
        // The component is put into its own poster, so that its routine and the punch at the end
        // act on that object. The face follows from the last character of ScriptName: '1' is 49,
        // and 49 % 3 gives face 1, while '2' gives 2 and '3' gives 0, so neighbours differ.
        var poster = new SceneObject(ScriptName)
        {
            push, this,
            new Shape { Radius = 22, Fill = new(Hex("#FFE6A0"), Hex("#C98A2E")), Lip = new(10, QuizmoorSkin.BrassEdge), Shadow = new(18, 16, Hex("#90100418")) },
            new SceneObject("face") { new Shape { Radius = 14, Fill = faces[ScriptName[^1] % faces.Length], Touchable = false } }.Fill(14, 14, 14, 14),
            icon.Object.At(0, -76 - IconSize / 2, Anchors.Top), name.Object.At(0, 96, Anchors.Bottom),
        };
        // The marks have an object of their own so that Reveal can hide them together. They belong
        // to the offered category and would be wrong on those it turns through.
        poster.Add(extras = Extras());
        poster.Size = new(Width, Height);
        Show(Offer.categoryName);
        return poster;
    }

    SceneObject Extras()
    {
        var marks = new SceneObject("extras").Fill();
        if (QuizmoorDataParser.Instance.playerPersistence.GetSubCatProgress(Offer.categoryName)?.rank is > 0 and var rank)
            marks.Add(new SceneObject("rank") { Width = BadgeSize, Height = BadgeSize, Content = { Icon("star", BadgeSize), Heading($"{rank}", 40) } }.At(38, -38, Anchors.TopLeft));
        if (Offer.associatedEvents.FirstOrDefault() is { } one)
            marks.Add(Icon(one.Icon, BadgeSize).Object.At(-38, -38, Anchors.TopRight));
        if (Features.Get<QuizmoorCrazyCategoriesEventHandler>() is { IsOn: true } crazy && crazy.BonusCategory == Offer.categoryName)
            marks.Add(Pill(Localization.Localize("double_stars_upper", "STARS X2"), 32, 0.95f).Object.At(0, 2, Anchors.Bottom));
        return marks;
    }

    void Show(string category)
    {
        icon.Sprite = Resources.Sprite("icons/" + SubCategory.IconOf(category));
        name.Text = category;
    }

    public void Open() => push.Interactable = true;

    public void Reveal(List<string> others, Action landed)
    {
        (push.Interactable, extras.Active) = (false, false);
        StartRoutine(Turn(others, landed));
    }

    IEnumerator Turn(List<string> others, Action landed)
    {
        // Few names turn for a shorter time: 5 take 1 second, and from 9 on the limit of 1.7
        // holds. An empty list skips the loop and lands at once.
        var end = Clock.Now + Math.Min(SecondsForEach * others.Count, LongestTurning);
        // A random start keeps posters with the same list from turning in step, and the remainder
        // below wraps the index.
        for (var i = Random.Shared.Next(others.Count + 1); Clock.Now < end && others.Count > 0; i++)
        {
            Show(others[i % others.Count]);
            yield return Wait.Seconds(TurnSeconds);
        }
        // The offer must be put back before landed is called, as the last name shown was any of
        // the others.
        Show(Offer.categoryName);
        extras.Active = true;
        Object.PunchScale(0.07f, 0.35f, vibrato: 1);
        landed();
    }
}
