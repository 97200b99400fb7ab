namespace Stage;

/// <summary>Several lines of a clip that are written as one.</summary>
internal sealed class ClipItems(params ClipItem[] items) : ClipItem
{
    internal override void AddTo(List<ClipItem> all)
    {
        foreach (var item in items)
            item.AddTo(all);
    }
}
