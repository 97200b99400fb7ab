namespace Playhouse.Gameplay;

/// <summary>Knows the place of something in the order of drawing.</summary>
public interface IRendererSorting
{
    int GetOrder();

    void SetOrder(int order);

    /// <summary>The id of its sorting layer.</summary>
    int GetLayer();

    void SetLayer(int layer);
}
