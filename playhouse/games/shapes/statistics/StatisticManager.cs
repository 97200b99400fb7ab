using System.Text;

namespace Playhouse.Games.Shapes;

/// <summary>Counts what the child does in the shapes game. Nothing reaches the file before it is saved.</summary>
public sealed class StatisticManager() : StoredSortedList<string, StatisticItem>(flatFormat: false)
{
    public const string FileName = "Statistics.bytes";

    /// <summary>Whether parents were asked for a rating since the shapes game was entered.</summary>
    public bool IsShowedRate { get; set; }

    /// <summary>Whether one of the four games was played since the shapes game was entered.</summary>
    public bool IsMiniGameWasRun { get; set; }

    private static string FilePath => Path.Combine(Folders.Data, FileName);

    /// <summary>False without a file; then nothing is counted yet. Of a damaged one it takes what can be read.</summary>
    public bool Load()
    {
        Clear();
        if (SafeFile.ReadText(FilePath) is not { } text)
            return false;
        SetData(text);
        return true;
    }

    public void Save() => SafeFile.Save(FilePath, TakeState);

    public int GetValue(string id) => Get(id)?.Value ?? 0;

    public int GetValue(StatisticKey key) => GetValue($"{key}");

    public bool SetValue(string id, int value)
    {
        if (Get(id) is not { } item)
        {
            Add(item = new StatisticItem { Id = id });
            Sort();
        }
        item.Value = value;
        return true;
    }

    public bool SetValue(StatisticKey key, int value) => SetValue($"{key}", value);

    public void IncValue(string id) => SetValue(id, GetValue(id) + 1);

    public void IncValue(StatisticKey key) => IncValue($"{key}");

    public override string GetUniqueItemId() => UniqueItemIds.GetUniqueItemId(this, "item{0:00}");

    public override string GetInvalidItemId() => StatisticItem.InvalidId;

    private Func<byte[]> TakeState()
    {
        var text = GetData();
        return () => Encoding.UTF8.GetBytes(text);
    }
}
