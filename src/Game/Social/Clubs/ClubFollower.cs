namespace Game;

/// <summary>On whatever shows the clubs: refreshes it at once, and whenever something new is known of them.</summary>
sealed class ClubFollower(Action refresh) : Component
{
    protected override void OnEnabled()
    {
        LeaguesManager.Changed += Hear;
        refresh();
    }

    protected override void OnDisabled() => LeaguesManager.Changed -= Hear;

    /// <summary>Another listener may just have closed it.</summary>
    void Hear()
    {
        if (IsActive)
            refresh();
    }
}
