namespace Playhouse.Gameplay;

/// <summary>Decides whether a block may act now.</summary>
public interface IFilterBehaviour
{
    bool IsPermitted();
}
