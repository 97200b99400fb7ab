namespace Playhouse.Gameplay;

public interface IPauseScrollBehaviour
{
    /// <summary>A pause stops the move where it is; its end chooses the current object there.</summary>
    void OnPauseScroll(bool isPause);
}
