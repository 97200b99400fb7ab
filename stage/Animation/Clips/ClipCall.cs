namespace Stage;

/// <summary>Something that a clip calls when it reaches this time.</summary>
internal sealed class ClipCall(float time, Action<Component> call) : ClipItem
{
    public float Time => time;
    public Action<Component> Call => call;
}
