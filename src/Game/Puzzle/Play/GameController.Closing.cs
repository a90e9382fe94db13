namespace Game;

/// <summary>What follows the clear popup.</summary>
public partial class GameController
{
    public virtual void OnLevelClearClosed()
    {
        App.Meta.LoadScene(SceneType.Game, immediate: false);
        AdsUIController.Instance?.ShowInterstitial(AdsUIController.Context.OnLevelComplete);
        LeaguesManager.DAO?.UpdateMyProfileInfo(force: false);
    }

    public void OnChapterClearClosed()
    {
        App.Meta.LoadScene(SceneType.Game, immediate: false);
        AdsUIController.Instance?.ShowInterstitial(AdsUIController.Context.OnLevelComplete);
        AudioController.Instance?.music?.PlayRandomMusicTrack(MusicType.Gameplay);
    }

    /// <summary>The pack is done: back to the lobby, and there to the other packs.</summary>
    public void OnCategoryPackCompletedClosed()
    {
        App.Meta.LoadScene(SceneType.Lobby, immediate: false);
        SceneDictator.Instance.OnSceneLoaded += ShowPacks;

        static void ShowPacks(SceneType loaded)
        {
            SceneDictator.Instance.OnSceneLoaded -= ShowPacks;
            CategoryPacksMenuUI.ShowMainScreen();
        }
    }

    /// <summary>The reward for extra words was taken: the next one asks for a few more.</summary>
    public void UpdateExtraWordProgress()
    {
        var econ = App.getGameEcon;
        Prefs.extraProgress -= Prefs.extraTarget;
        Prefs.extraTarget = Math.Min(econ.ExtraWordsMaxReq, Prefs.extraTarget + econ.ExtraWordsIncrement);
        ExtraWord.instance?.OnClaimed();
    }
}
