namespace MapRoom.ContentCheck;

/// <summary>Does the dialog say of each question what a yes does?</summary>
public sealed class QuestionsHaveTheirTitles : IContentCheck
{
    public void Run(Pack pack, Faults faults) => faults.In(QuestionsConfig.Address).Complete("question",
        pack.Get<QuestionsConfig>(QuestionsConfig.Address).acts.SelectMany(act => act.questions),
        pack.Terms.Where(term => term.Contains("_QUESTION", StringComparison.Ordinal)));
}
