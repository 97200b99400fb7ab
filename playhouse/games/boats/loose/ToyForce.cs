namespace Playhouse.Games.Boats;

/// <summary>Lifts rubber toys that float in it.</summary>
public sealed class ToyForce : Component, ITriggerStay
{
    internal Vector2 _value = (0, 1);

    /// <summary>For toys that are heavier than <see cref="_massOfSubmarines"/>.</summary>
    internal Vector2 _valueForSubmarines = (0, 1);
    internal float _massOfSubmarines = 2;
    internal int _layerIndexOfRubberToys = Layers.RubberToys;

    public void OnTriggerStay(Collider other)
    {
        if (other.SceneObject.Layer == _layerIndexOfRubberToys && other.Body is { } toy)
            toy.AddForce(toy.Mass > _massOfSubmarines ? _valueForSubmarines : _value);
    }
}
