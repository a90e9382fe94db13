using System.Collections;
using Game;

namespace Zentivo;

/// <summary>
/// A forest on the screen: the player's, or that of somebody who is being visited. What happens in it is shown one after the other, however fast the player is.
/// </summary>
sealed class ZentivoForestContent : Component
{
    const float ResizeRest = 0.25f, LightSeconds = 0.5f, DigSeconds = 0.7f;
    const float OpenSeconds = 1.2f, TreesNearer = 1.03f, FrameNearer = 1.16f;

    readonly Queue<Func<IEnumerator>> waiting = [];
    readonly int forestId;
    readonly Map map;
    PaintedForest painted = null!;
    SceneObject ground = null!, standing = null!, frame = null!;
    NextSpot? next;
    Task<Sprite>? newGround;
    Routine? playing;
    DelayedCall? rebuild;

    public ZentivoForestContent(int forestId, Map map) => (this.forestId, this.map) = (forestId, map);

    /// <summary>In the order in which they grow.</summary>
    public ZentivoTree[] Trees { get; private set; } = [];

    /// <summary>Where one can dig in this forest.</summary>
    public SceneObject[] DigSpots { get; private set; } = [];

    /// <summary>It is somebody else's: nothing grows now.</summary>
    public bool IsVisited { get; init; }

    /// <summary>The places to dig are to be seen.</summary>
    public bool HasDigSpots { get; init; }

    /// <summary>How much the player has of what the next tree costs, from 0 to 1.</summary>
    public Func<float> Ripeness { get; init; } = () => ZentivoForestManager.Instance is { CurrentGrowthCost: > 0 and var cost } ? Math.Min(1, (float)Currency.Golden.Shown / cost) : 1;

    /// <summary>All is as it is to be.</summary>
    public bool IsAtRest => playing is null or { IsOver: true };

    public static SceneObject View(ZentivoForestContent content) => new SceneObject("Forest") { content }.Fill();

    protected override void OnCreated() => Build();

    /// <summary>The sheets come to rest one behind the other.</summary>
    protected override void OnStarted()
    {
        (standing.Scale, frame.Scale) = (new(TreesNearer), new(FrameNearer));
        standing.ScaleTo(1, OpenSeconds).Ease(Ease.OutCubic);
        frame.ScaleTo(1, OpenSeconds).Ease(Ease.OutCubic);
    }

    protected override void OnResized()
    {
        rebuild?.Cancel();
        rebuild = After(ResizeRest, () =>
        {
            if (painted.Stage != ForestStage.Now)
                Build();
        }, realTime: true);
    }

    /// <summary>Shows a tree as it is on the map now; a new one unfolds.</summary>
    public void Grow(int tree) => AddAnimation(() => ShowGrowth(tree));

    /// <summary>Something to tap over a place in the forest, in front of all that grows.</summary>
    /// <param name="height">Over the ground, as a part of what stands there.</param>
    public SceneObject AddButton(SceneObject at, string name, SceneObject picture, Action tapped, float height = 0)
    {
        var button = new SceneObject(name) { new TouchArea(), new PushButton { Clicked = tapped }, new ButtonSound(), picture };
        button.Size = picture.Size;
        var place = new SceneObject("place") { button }.At(at.X, at.Y + at.Height * height);
        place.Scale = new(ForestStage.Scale);
        Object.Add(place);
        return button;
    }

    /// <summary>Plays when all before it is over.</summary>
    public void AddAnimation(Func<IEnumerator> animation)
    {
        waiting.Enqueue(animation);
        if (IsAtRest)
            playing = StartRoutine(PlayAll());
    }

    IEnumerator PlayAll()
    {
        while (waiting.TryDequeue(out var animation))
            yield return animation();
    }

    void Build()
    {
        foreach (var old in Object.Children.ToArray())
            old.Destroy();
        painted = ForestPainter.Paint(forestId, ForestStage.Now);
        var (paper, plan) = (painted.Paper, painted.Paper.Plan);
        Trees = [.. plan.Trees.Select((_, index) => new ZentivoTree(index))];
        var places = Trees.Select(tree => tree.Place(paper, plan.Trees[tree.Index], $"Tree{tree.Index + 1}"))
            .Concat(plan.Finds.Select((spot, index) => new Decoration(index).Place(paper, spot, $"Find{index + 1}")));
        standing = new SceneObject("Standing").Fill();
        foreach (var place in places.OrderByDescending(place => place.Y))
            standing.Add(place);
        DigSpots = HasDigSpots ? [.. plan.DigSpots.Select((spot, index) => new DigSpot().Place(paper, spot, $"Dig{index + 1}"))] : [];
        foreach (var spot in DigSpots)
            standing.Add(spot);
        frame = Sheet(painted.Frame, "Frame");
        ShowMap();
        Object.Add(ground = new SceneObject("Ground") { Sheet(painted.Ground(Next).GetAwaiter().GetResult(), "Sheet") }.Fill());
        Object.Add(standing);
        Object.Add(frame);
    }

    static SceneObject Sheet(Sprite picture, string name) => new SceneObject(name) { new Image(picture) { Touchable = false } }.Fill();

    void ShowMap()
    {
        foreach (var tree in map.Trees.Take(Trees.Length))
            Trees[tree.id].SetGrowthState(tree.status, instant: true);
        for (var i = 0; i < painted.Paper.Plan.Finds.Length; i++)
            Find(i).Active = i < DecorationsShown;
        MarkNext();
    }

    SceneObject Find(int index) => standing.Find($"Find{index + 1}")!;

    /// <summary>They come in step with the trees.</summary>
    int DecorationsShown => painted.Paper.Plan.Finds.Length * Trees.Count(tree => tree.GrowthState != TreeStatus.Ungrown) / Trees.Length;

    /// <summary>The first tree that doesn't stand; as many as there are when all do.</summary>
    int Next => Trees.TakeWhile(tree => tree.GrowthState == TreeStatus.Grown).Count();

    /// <summary>The glowing spot goes on to the next tree, and the light on the way with it.</summary>
    void MarkNext()
    {
        next?.Object.Destroy();
        next = null;
        var index = Next;
        foreach (var tree in Trees)
            tree.IsNext = tree.Index == index;
        if (index >= Trees.Length || IsVisited)
            return;
        next = new NextSpot(isBare: Trees[index].GrowthState == TreeStatus.Ungrown) { Ripeness = Ripeness };
        next.Place(painted.Paper, painted.Paper.Plan.Trees[index], "Next").MoveTo(standing, index: 0);
    }

    IEnumerator ShowGrowth(int index)
    {
        var tree = Trees[index];
        ParticleEffects.Puff.PlayOn(tree.Object);
        yield return Wait.Seconds(DigSeconds);
        AudioController.Sounds?.PlayGameSpecificSound("ZentivoTreeGrow", randomIndex: true);
        tree.SetGrowthState(TreeStatus.Grown, instant: false);
        newGround = painted.Ground(Next);
        MarkNext();
        yield return Wait.Seconds(ZentivoTree.UnfoldSeconds);
        for (var i = 0; i < DecorationsShown; i++)
            if (Find(i) is { Active: false } found)
            {
                found.Active = true;
                found.Scale = Vector2.Zero;
                ParticleEffects.Sparkle.PlayOn(found);
                yield return found.ScaleTo(1, 0.45f).Ease(Ease.OutBack);
            }
    }

    protected override void OnFrame()
    {
        if (newGround is not { IsCompleted: true })
            return;
        var sheet = Sheet(newGround.Result, "Sheet");
        newGround = null;
        var old = ground.Children.ToArray();
        ground.Add(sheet);
        sheet.Add(new OpacityGroup { Alpha = 0 });
        sheet.FadeTo(1, LightSeconds).Then(() =>
        {
            foreach (var covered in old)
                covered.Destroy();
        });
    }
}
