namespace Stage;

/// <summary>Something that can be gone although C# still refers to it.</summary>
public interface IMortal
{
    bool IsGone { get; }
}
