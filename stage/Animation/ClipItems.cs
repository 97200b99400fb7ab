namespace Stage;

/// <summary>Several lines of a clip that are written as one.</summary>
internal sealed class ClipItems(params ClipItem[] items) : ClipItem
{
    public ClipItem[] Items => items;
}
