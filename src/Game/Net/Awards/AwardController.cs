namespace Game;

/// <summary>
/// Tells the player what was granted and what the server has to say: one message after the other, whenever no popup is open. A grant is paid as its
/// message comes, in the same write that strikes it off the list.
/// </summary>
public sealed class AwardController : Singleton<AwardController>
{
    /// <summary>Granted by the game itself, such as by a link.</summary>
    public static void AddAwards(IEnumerable<ConsumableAmountPair> awards)
    {
        foreach (var award in awards)
            ServerHandler.Instance?.AddAward(new(award));
    }

    protected override void OnFrame()
    {
        if (ServerHandler.Instance is not { HasNews: true } server || WindowFamilies.InFront is not { CurrentWindow: null })
            return;
        if (!App.Meta.ArePopupsAllowedForSceneType(App.Meta.getActiveSceneType()) || App.Meta.IsLoadingScene())
            return;
        if (ServerHandler.Awards is [var award, ..])
        {
            server.CashOutAward(award.id);
            if (MessageFor(award) is { } message)
                Popups.Open(message);
        }
        else if (server.PopFirstMessage() is { } notice)
            Popups.Open(MessageFor(notice));
    }

    /// <summary>None for a kind that this version doesn't know.</summary>
    static Message? MessageFor(Award award) => award.kind switch
    {
        AwardType.CREDITS => Gift(award, "you_have_been_gifted", "You have been gifted\n{0} coins!"),
        AwardType.GEMS => Gift(award, "you_have_been_gifted_gems", "You have been gifted\n{0} gems!"),
        AwardType.PETS_FOOD or AwardType.PETS_POTIONS => Gift(award, "you_have_been_gifted_" + award.kind, "You have been gifted\n{0} pet supplies!"),
        AwardType.NO_ADS => new()
        {
            Title = Localization.Localize("no_more_ads_upper", "NO MORE ADS"),
            Text = Localization.Localize("you_now_have_no_ads_time", "You now have some no-ads time.\n\nThank you for your support!"),
        },
        AwardType.LEVEL => new()
        {
            Title = Localization.Localize("level_award_upper", "LEVEL AWARD"),
            Text = Localization.Localize("level_progress_changed", "Your level progress has been changed!"),
            Closed = BeginLevelAnew,
        },
        AwardType.NAME_CHANGE => new()
        {
            Title = Localization.Localize("name_changed_upper", "NAME CHANGED"),
            Text = Localization.Localize("name_changed_desc", "Your name has been changed to:") + "\n" + award.text,
        },
        _ => null,
    };

    static Message Gift(Award award, string key, string english) => new()
    {
        Title = Localization.Localize("award_upper", "AWARD"),
        Text = string.Format(Localization.Localize(key, english), LocalNumbers.Show(award.amount)),
        Answers = { new(Localization.Localize("collect_upper", "COLLECT")) },
        Reward = App.getBehavior.gameplayBehavior.ShowCoinCollectOnServerCoinAwardPopup() && Currency.Named(award.kind) is { } currency ? (award.amount, currency) : null,
    };

    static Message MessageFor(MessageParams notice)
    {
        var message = new Message { Text = notice.Localize ? Localization.Localize(notice.Message, notice.Message) : notice.Message };
        if (notice.Prompt is PromptType.CLOSE or PromptType.OK_CLOSE)
            message.Answers.Add(new(Localization.Localize("close_upper", "CLOSE")));
        if (notice.Prompt is PromptType.OK or PromptType.OK_CLOSE)
            message.Answers.Add(new(Localization.Localize("ok_upper", "OK")));
        return message;
    }

    /// <summary>A level that is being played is no longer the player's.</summary>
    static void BeginLevelAnew()
    {
        if (App.Meta.getActiveSceneType() == SceneType.Game)
            App.Meta.LoadScene(SceneType.Game, immediate: false);
    }
}
