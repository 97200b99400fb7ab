namespace Stage;

/// <summary>The hooks that come again and again; each has a list of its own.</summary>
internal enum FrameHook
{
    Frame,
    LateFrame,
    Step,
}
