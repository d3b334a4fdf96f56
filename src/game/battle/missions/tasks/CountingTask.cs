namespace MapRoom.Missions;

/// <summary>A goal that counts what happens after its start, up to an amount.</summary>
public abstract class CountingTask<T>(ITaskInfo<T> info, int amount) : Task<T>(info)
{
    protected int currentAmount { get; set; }

    public override bool IsConditionPerformed() => currentAmount >= amount;

    protected override int GetCurrentCounter() => amount - currentAmount;

    protected override string GetCustomFullDescription() =>
        amount <= 1 ? shortDescription : fullDescription.Fill("[counter]", currentAmount);

    protected override void DoCustomSaveTo(BinaryWriter writer) => writer.Write(currentAmount);

    protected override void DoCustomRestoreFrom(BinaryReader reader) => currentAmount = reader.ReadInt32();
}
