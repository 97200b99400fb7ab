namespace Playhouse.Games.Cars;

/// <summary>Knows whether its object touches the road.</summary>
public sealed class SleighOnGround : Component, IContactEnter, IContactStay
{
    // Whatever is quick leaves the road for some steps on the top of a hill, where no track should break off.
    private const float LongestHop = 0.1f;

    private float _until = float.NegativeInfinity;

    public bool IsOnGround() => Clock.Time < _until;

    public void OnContactEnter(Contact contact) => OnContactStay(contact);

    public void OnContactStay(Contact contact)
    {
        if (contact.Other.SceneObject.Tag.Contains(ConstantsCars.Road, StringComparison.Ordinal))
            _until = Clock.Time + LongestHop;
    }
}
