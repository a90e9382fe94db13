using static Game.Look;

namespace Game;

/// <summary>The jar that extra words fill over many levels, and the coins for a full one.</summary>
public class ExtraWordsPopup : Popup
{
    const float BarWidth = 620;

    protected readonly Meter progress = Meter.View("bar", BarWidth, 64);
    protected readonly Label rewardAmount = Heading(size: 72, color: Palette.DeepAccent, name: "reward");

    /// <summary>So many words fill it.</summary>
    protected virtual int Target => App.getGameEcon.ExtraWordsTarget;

    protected virtual string Explanation => Localization.Localize("extra_words_jar_explanation",
        "Some words have no place on the board. Swipe them all the same!\n\nThey fill your jar, and a full jar is worth coins.");

    /// <summary>Empties a full jar and pays for it.</summary>
    protected virtual bool TryCollect() => ExtraWord.Instance?.CollectJar() == true;

    SceneObject jar = null!, coin = null!, collect = null!, hint = null!;

    protected override SceneObject View()
    {
        return Card(860,
            jar = new SceneObject("jar") { Icon("honey-pot", 260) },
            Heading(Localization.Localize("extra_words_upper", "EXTRA WORDS"), 74),
            progress,
            new SceneObject("worth") { Field(), new Row { Spacing = 16, Padding = new(44, 18) }, (coin = Icon("coin", 84)), rewardAmount },
            hint = Paragraph(Explanation),
            collect = Push("Collect", Localization.Localize("collect_upper", "COLLECT"), Tone.Action, OnClick_Collect),
            Closer(Close));
    }

    protected override void OnCreated()
    {
        jar.Size = new(260);
        jar.Add(new ExtraWordsAnimationControl { Enabled = false });
        UpdateUI();
    }

    protected virtual void UpdateUI()
    {
        var (econ, found) = (App.getGameEcon, Prefs.extraProgress);
        var isFull = found >= Target;
        progress.Show(found, Target);
        rewardAmount.Text = "+" + LocalNumbers.Show(econ.ExtraWordsReward);
        (collect.Active, hint.Active) = (isFull, !isFull);
        collect.Get<Button>()!.Interactable = true;
        jar.Get<ExtraWordsAnimationControl>()!.Enabled = isFull;
    }

    /// <summary>The coins are paid at once; the jar shows what is left in it when they have arrived.</summary>
    protected virtual void OnClick_Collect()
    {
        collect.Get<Button>()!.Interactable = false;
        if (TryCollect())
            Currency.Coins.Fly(coin, App.getGameEcon.ExtraWordsReward, then: () =>
            {
                if (!IsClosing)
                    UpdateUI();
            });
    }
}
