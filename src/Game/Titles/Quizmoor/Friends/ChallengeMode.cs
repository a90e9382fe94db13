/*
 * Plays the questions of a friend's packet in their given order as a quiz of its own. CreateQuiz
 * checks that they can all be found, GetNextQuestion hands them out by the quiz's index, and both
 * Conclude and Abandon end in Decide. Decide leaves the mode and passes the time, or null for a
 * loss, to ChallengeFriendController, which compares and reports it.
 */
using Game;

namespace Quizmoor;

/// <summary>A friend's questions once more: all must be right, in less time.</summary>
public sealed class ChallengeMode(string id, ChallengeFriendPacket packet) : QuizmoorProgression
{
    public string Id => id;
    public ChallengeFriendPacket Packet => packet;

    /// <summary>It isn't decided yet.</summary>
    public bool IsPlaying { get; private set; }

    public override bool Counts => false;
    public override bool AllowsReroll => false;
    public override bool IsApart => true;

    public override QuizmoorQuizProgress? CreateQuiz()
    {
        var bank = QuizmoorDataParser.Instance;
        // One question that can't be found calls the challenge off before it starts.
        // GetNextQuestion relies on this check and doesn't look for null.
        if (bank.LoadSubCategoryData(packet.subcategory) is not { } data || Array.Exists(packet.questionIDs, question => bank.GetQuestionFromID(packet.subcategory, question) == null))
        {
            End();
            return null;
        }
        IsPlaying = true;
        // The quiz is as long as the packet, which keeps its index within the question ids.
        return new(data, packet.questionIDs.Length) { playerLevel = App.Meta.PlayerLevel };
    }

    public override string Heading(QuizmoorQuizProgress quiz) => Localization.Localize("challenge_upper", "CHALLENGE");

    public override string Rule => string.Format(Localization.Localize("challenge_rule", "Your friend took {0} seconds. Answer every question rightly, and faster!"), $"{packet.timespan.TotalSeconds:0.0}");

    public override QuestionData GetNextQuestion(QuizmoorQuizProgress quiz) => QuizmoorDataParser.Instance.GetQuestionFromID(packet.subcategory, packet.questionIDs[quiz.quizProgressIndex])!;

    public override void Win(QuizmoorQuizProgress quiz, float delay)
    {
        LevelFlow.Leave();
        // The popup is chosen only after the delay, when Controller is asked for it.
        Controller.After(delay, () => Popups.Open(Controller.PopupAfterAnswer()));
    }

    public override Popup AfterAnswer(QuizmoorQuizProgress quiz) => new QuizmoorQuestionComplete();

    /// <summary>
    /// The time counts only if the quiz was won; otherwise it is the same as giving up.
    /// </summary>
    public override void Conclude(QuizmoorQuizProgress quiz, QuizResult result) => Decide(quiz.IsWon ? quiz.TimeTaken : null);

    /// <summary>Counts as lost.</summary>
    public void Abandon() => Decide(null);

    /// <param name="time">None for a lost quiz.</param>
    void Decide(TimeSpan? time)
    {
        // The mode is over before the result is reported, because the controller's message leads
        // on to the lobby.
        IsPlaying = false;
        End();
        ChallengeFriendController.Instance.Conclude(this, time);
    }
}
