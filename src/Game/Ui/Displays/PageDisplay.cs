namespace Game;

/// <summary>Shows one page at a time, with arrows and a dot for each. More pages than dots fit are counted instead; their owner then turns them itself.</summary>
public partial class PageDisplay : Component
{
    public int maxPageDots = 4;
    public Template<Button> pageDotTemplate = null!;
    public SceneObject dotGridTransform = null!;
    public Button button_left = null!, button_right = null!;
    public IReadOnlyList<SceneObject> pages = [];

    /// <summary>"03/12"; without it there are dots for any number of pages.</summary>
    public Label? pageNumbering;

    /// <summary>Begins at the first page each time it appears.</summary>
    public bool refreshOnEnable = true;

    /// <summary>Hides arrows and dot of a single page.</summary>
    public bool hideControlls;

    /// <summary>Where the pages aren't objects of their own; -1 where they are.</summary>
    public int numPages = -1;

    public Action<int>? PageIndexChanged;

    readonly List<Button> pageDots = [];

    public int currentPageIndex { get; private set; }
    public int NumPages => numPages < 0 ? pages.Count : numPages;

    bool IsCounted => pageNumbering != null && NumPages > maxPageDots;

    public void Load(IReadOnlyList<SceneObject> newPages)
    {
        pages = newPages;
        SetPage(0, force: true);
    }

    public virtual void SetPage(int index, bool force)
    {
        BuildDots();
        index = Math.Clamp(index, 0, Math.Max(0, NumPages - 1));
        if (index == currentPageIndex && !force)
            return;
        currentPageIndex = index;
        if (IsCounted)
            pageNumbering!.Text = $"{index + 1:00}/{NumPages:00}";
        else
            for (var i = 0; i < NumPages; i++)
            {
                pages.ElementAtOrDefault(i)?.Active = i == index;
                pageDots[i].Interactable = i != index;
            }
        (button_left.Interactable, button_right.Interactable) = (index > 0, index < NumPages - 1);
        PageIndexChanged?.Invoke(index);
    }

    public void SetToPage(int index, bool force) => SetPage(index, force);
    public void PageLeft() => SetPage(currentPageIndex - 1, force: false);
    public void PageRight() => SetPage(currentPageIndex + 1, force: false);

    protected override void OnCreated()
    {
        (button_left.Clicked, button_right.Clicked) = (PageLeft, PageRight);
        BuildDots();
    }

    protected override void OnEnabled()
    {
        if (refreshOnEnable)
            SetPage(0, force: true);
    }

    void BuildDots()
    {
        dotGridTransform.Active = !IsCounted;
        pageNumbering?.Object.Active = IsCounted;
        if (IsCounted)
            return;
        while (pageDots.Count < NumPages)
        {
            var page = pageDots.Count;
            var dot = pageDotTemplate.Create(dotGridTransform);
            dot.Clicked = () => SetPage(page, force: false);
            pageDots.Add(dot);
        }
        var areHidden = hideControlls && NumPages == 1;
        for (var i = 0; i < pageDots.Count; i++)
            pageDots[i].Object.Active = i < NumPages && !areHidden;
        button_left.Object.Active = button_right.Object.Active = !areHidden;
    }
}
