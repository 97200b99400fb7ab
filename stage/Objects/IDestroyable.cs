namespace Stage;

/// <summary>Something that can be destroyed while code still refers to it. Ask with <c>Alive()</c>.</summary>
public interface IDestroyable
{
    bool IsGone { get; }
}
