namespace Playhouse.Gameplay;

/// <summary>Can go back to how it was when it woke.</summary>
public interface IResettableBehaviour
{
    void ResetToDefault();
}
