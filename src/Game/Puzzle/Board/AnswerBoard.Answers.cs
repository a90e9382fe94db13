/*
 * Sorts a submitted word into one of three paths: a row still open is filled, a row already shown
 * is only pointed out, and anything else goes to ExtraWord to accept or refuse. The paths share
 * correctChainCount, which a placed answer raises, a refused word resets, and an accepted extra
 * word or a repeated answer leaves alone. Whatever the path, and even for an empty word,
 * CheckAnswer ends by fading the preview.
 */
using static Game.AudioDefinition;

namespace Game;

public partial class AnswerBoard
{
    const int ShortestInvalidWord = 3, ChainForPraise = 3, PraiseFromLevel = 3;

    /// <summary>Judges a submitted word: an answer, an extra word, one that was found before, or none here.</summary>
    public virtual void CheckAnswer(string? checkWord)
    {
        if (!string.IsNullOrEmpty(checkWord))
        {
            var row = lines.Find(line => line.answer == checkWord);
            if (row == null)
                CheckExtraWord(checkWord);
            else if (row.isShown)
                ShowExists(row);
            else
                PlaceAnswer(row, checkWord);
        }
        textPreview?.FadeOut();
    }

    void CheckExtraWord(string word)
    {
        var isWord = validWords.Contains(word);
        if (ExtraWord.Instance?.ProcessWord(word, isWord) == true)
        {
            onExtraWordFoundAction.Raise(listener => listener(word));
            textPreview?.SetValidColor();
            GameController.instance?.ExtraWordsFound += 1;
            NotifyWordSubmitted(word, valid: true, isExtra: true);
            return;
        }
        // A word from validWords that ProcessWord turned down also lands here: it breaks the
        // chain, but isn't reported as invalid.
        textPreview?.SetWrongColor();
        if (word.Length >= ShortestInvalidWord && !isWord)
            NotifyWordSubmitted(word, valid: false, isExtra: false);
        correctChainCount = 0;
        AudioController.Sounds?.PlayGeneralSound(GeneralClip.WordIncorrect);
    }

    void ShowExists(AnswerRow row)
    {
        textPreview?.SetExistColor();
        row.ShowExists();
        AudioController.Sounds?.PlayGeneralSound(GeneralClip.WordExist);
    }

    void PlaceAnswer(AnswerRow row, string word)
    {
        textPreview?.SetAnswerColor();
        NotifyWordSubmitted(row.answer, valid: true, isExtra: false);
        PayWordCoins(row);
        row.ShowAnswer(0);
        GameController.instance?.WordsCompleted += row.answer + "|";
        // Raises the chain inside the comparison: from a chain and a record of 2, both become 3.
        longestChainCount = Math.Max(longestChainCount, ++correctChainCount);
        // The first test means the last row of the list, not the last one left to find.
        if ((row == lines[^1] || correctChainCount >= ChainForPraise) && App.Meta.PlayerLevel >= PraiseFromLevel)
            compliment.OrNone()?.ShowRandom();
        // Comes before CheckGameComplete, so that rows filled by this word's crossing letters have
        // checked themselves first.
        CheckLinesShowing();
        onWordFoundAction.Raise(listener => listener(word));
        CheckGameComplete();
        AudioController.Sounds?.PlayGeneralSound(GeneralClip.WordFound);
        onWordFound?.Invoke();
        if (ExtraRequiredList.Contains(word))
            ExtraWord.Instance?.CheckRequiredExtraWord();
        UpdateOverlayUI(row, false);
        UpdateProgressBar();
    }

    /// <summary>Rows that others have filled, by crossing them or with hints.</summary>
    void CheckLinesShowing()
    {
        foreach (var line in lines)
            line.CheckShown();
    }

    void PayWordCoins(AnswerRow row)
    {
        if (!row.isStarred)
            return;
        Currency.Coins.Pay(App.getGameEcon.wordCoinBonus, Events.WG_WORD_COIN);
        CoinsFound += App.getGameEcon.wordCoinBonus;
    }
}
