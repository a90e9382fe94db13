namespace Game;

/// <summary>For titles that go from level to level on a board of their own.</summary>
public abstract class ChapterHackBehavior : HackBehavior
{
    /// <summary>The level on the screen ends as if the player had won it.</summary>
    protected abstract void Win();

    public override void Hack_CompleteLevelBehavior()
    {
        // Such as a lesson, which waits for a move.
        Popups.CloseAll();
        Win();
        DebugPanel.Hide();
    }

    /// <summary>The level becomes the chapter's last.</summary>
    public override void Hack_CompleteChapterBehavior()
    {
        var (done, all) = PlayMode.Progression.ChapterProgress;
        App.Meta.PlayerLevel += all - 1 - done;
        Hack_CompleteLevelBehavior();
    }

    public override void Hack_RestartLevel() => Tools.ReloadScene(useScreenFader: false);
}
