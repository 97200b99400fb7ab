namespace Playhouse.Games.AnimalMixing;

/// <summary>What a figure wears: one thing in each of its places.</summary>
internal sealed class Outfit : Component
{
    private readonly List<SceneObject> _garments = [];

    /// <summary>Puts a thing into a place of the figure, where it is unseen until it is worn.</summary>
    /// <param name="at">Where the middle of its drawing is then, counted from the place.</param>
    public void Add(string place, SceneObject garment, Vector2 at)
    {
        Get<Figure>()!.Part(place).Add(garment, at);
        garment.Active = false;
        _garments.Add(garment);
    }

    public void PutOn(SceneObject garment)
    {
        foreach (var other in _garments)
            if (other.Parent == garment.Parent)
                other.Active = other == garment;
    }

    public void TakeAllOff() => _garments.ForEach(static garment => garment.Active = false);
}
