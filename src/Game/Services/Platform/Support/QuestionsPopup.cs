/*
 * Lists fixed questions in a scrolling card, each with its answer hidden beneath it. View makes
 * one entry for each row of the table, and Entry puts the answer's object into the shared list
 * answers. A tap runs Toggle over that list, so at most one answer is open at a time. A button
 * leads on to SupportChatPopup for whatever the list doesn't answer.
 */
using static Game.Look;

namespace Game;

/// <summary>What players often ask. A tap on a question opens its answer and closes the last one.</summary>
public sealed class QuestionsPopup : Popup
{
    /// <summary>
    /// With CardPadding taken off on both sides, the list fits the card; the rows are 36 narrower
    /// than the list.
    /// </summary>
    const float Width = 960, ListWidth = Width - 2 * CardPadding, ListHeight = 1000, RowWidth = ListWidth - 36;

    /// <summary>
    /// Key finds the translated question and also names the entry's object. The English texts are
    /// what Localize is given besides the key. A new row here is all that a new question needs.
    /// </summary>
    static readonly (string Key, string Question, string AnswerKey, string Answer)[] questions =
    [
        ("faq_coins", "How do I get more coins?", "faq_coins_answer", "Take your daily bonus, play the daily challenge and finish chapters. Goals and live events bring coins too."),
        ("faq_words", "Why doesn't my word count?", "faq_words_answer", "Each level looks for certain words. Other real words fill your extra words instead. Names and very rare words don't count."),
        ("faq_stuck", "What can I do when I am stuck?", "faq_stuck_answer", "Shuffle the letters with a tap on the button beside the wheel, or use a hint: it shows you a letter."),
        ("faq_save", "How do I keep my progress?", "faq_save_answer", "Open the menu and choose Save. With your e-mail address you can go on with any other device."),
        ("faq_ads", "How do I get rid of the ads?", "faq_ads_answer", "Any purchase removes them. You can also watch some videos for a day without ads: look for Ad Control in the menu."),
        ("faq_reminders", "How do I turn off the reminders?", "faq_reminders_answer", "Open the menu, then Settings, and switch off the notifications."),
        ("faq_id", "Where is my support ID?", "faq_id_answer", "It stands at the foot of Help. With it we can find your game when you need us."),
    ];

    /// <summary>
    /// Filled by Entry while the view is built. An answer that isn't in it would not close when
    /// another opens.
    /// </summary>
    readonly List<SceneObject> answers = [];

    protected override SceneObject View()
    {
        var list = new SceneObject("questions") { new Column { Spacing = 18, Padding = new(0, 12) } };
        foreach (var (key, question, answerKey, answer) in questions)
            list.Add(Entry(key, Localization.Localize(key, question), Localization.Localize(answerKey, answer)));
        // The view has a fixed size and clips, while the list inside grows with its entries and
        // with the answer that is open.
        var view = new SceneObject("scroll") { new ScrollView(), new Clip(), list };
        view.Size = new(ListWidth, ListHeight);
        return Card(Width,
            Heading(Localization.Localize("questions_upper", "QUESTIONS")),
            view,
            Push("Write", Localization.Localize("write_to_us_upper", "WRITE TO US"), Tone.Forward, () => LeadTo(new SupportChatPopup(), () => new QuestionsPopup()), icon: "envelope"),
            Closer(Close));
    }

    /// <summary>
    /// The button covers the entry as a whole, so a tap on the open answer closes it just as one on
    /// the question does.
    /// </summary>
    SceneObject Entry(string name, string question, string answer)
    {
        var (asked, answered) = (Paragraph(question, 46, Palette.Ink, "question"), Paragraph(answer, 42, name: "answer"));
        foreach (var text in new[] { asked, answered })
        {
            text.Align = Align.Left;
            text.Object.Width = RowWidth - 72;
        }
        // Hidden from the start. Toggle reads this same flag to know what is open, so no other
        // record is kept.
        answered.Object.Active = false;
        answers.Add(answered.Object);
        // The texts are 72 narrower than the row, which is the column's padding of 36 on the left
        // and on the right.
        return new SceneObject(name)
        {
            Width = RowWidth,
            Content = { Field(36), new Column { Spacing = 14, Padding = new(36, 30) }, new PushButton { Clicked = () => Toggle(answered.Object) }, new ButtonSound(), asked, answered },
        };
    }

    void Toggle(SceneObject chosen)
    {
        // Each answer but the chosen one is closed, and the chosen one is flipped. With the first
        // open, a tap on the second closes the first and opens the second; another tap on the
        // second leaves all closed.
        foreach (var answer in answers)
            answer.Active = answer == chosen && !answer.Active;
    }
}
