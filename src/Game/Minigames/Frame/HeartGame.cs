namespace QMB.Minigames;

/// <summary>A small game with hearts: a mistake costs one of them, and only the last one ends the round.</summary>
public abstract class HeartGame<T> : Minigame<T> where T : HeartGame<T>
{
    public const int MostLives = 3;

    protected readonly MinigameLivesDisplay livesDisplay;
    int lives = MostLives, livesUsed;
    bool isTryingAgain;

    /// <summary>Their row, for the game's view.</summary>
    protected SceneObject Hearts { get; }

    protected HeartGame() => Hearts = MinigameLivesDisplay.View(out livesDisplay);

    protected virtual int PlayerLife { get => lives; set => lives = value; }

    protected override bool IsTryingAgain => isTryingAgain;

    /// <param name="after">So long one sees what happened.</param>
    /// <param name="goesOn">The level does, while there are hearts; otherwise another one is dealt.</param>
    protected void LoseHeart(float after, bool goesOn = false)
    {
        if (!IsRunning)
            return;
        livesUsed++;
        PlayerLife--;
        ShowLives();
        if (PlayerLife > 0 && goesOn)
            return;
        isTryingAgain = true;
        Rest(after, () =>
        {
            isTryingAgain = false;
            if (PlayerLife > 0)
                Deal();
            else
                Lose();
        });
    }

    protected void ShowLives() => livesDisplay.UpdateLivesDisplay(PlayerLife);

    protected override void OnStarted()
    {
        livesDisplay.UpdateLivesDisplay(MostLives);
        ShowLives();
        base.OnStarted();
    }

    protected override void ContinueLevel()
    {
        Refill();
        base.ContinueLevel();
    }

    protected override void RestartLevel()
    {
        livesUsed = 0;
        Refill();
        base.RestartLevel();
    }

    void Refill()
    {
        (PlayerLife, isTryingAgain) = (MostLives, false);
        ShowLives();
    }

    protected override void Describe(Dictionary<string, object> tracked) => tracked["Total Lives Used"] = livesUsed;
}
