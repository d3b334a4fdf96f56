namespace MapRoom.Framework;

/// <summary>Titles and buttons of the questions. One that is not listed has no title and is answered with a plain yes.</summary>
public sealed record QuestionsConfig(QuestionAct[] acts)
{
    public const string Address = "configs/questions";

    public QuestionAct? FindAct(string question) => Array.Find(acts, act => act.questions.Contains(question));
}
