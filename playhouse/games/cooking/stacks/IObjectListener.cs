namespace Playhouse.Games.Cooking;

/// <summary>Can be called on by whoever finds its object.</summary>
public interface IObjectListener
{
    void DispatchObject();
}
