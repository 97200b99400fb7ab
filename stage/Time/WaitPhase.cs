namespace Stage;

/// <summary>The moments of a frame at which waits end.</summary>
internal enum WaitPhase
{
    Frame,
    Step,
    EndOfFrame,
}
