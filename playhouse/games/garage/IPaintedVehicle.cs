namespace Playhouse.Games.Garage;

/// <summary>A vehicle that the child paints.</summary>
public interface IPaintedVehicle
{
    SpriteRenderer BodySprite { get; }

    /// <summary>What is painted on, and seen on the body. Null until it is made ready for paint.</summary>
    Bitmap? MainTexture { get; }

    /// <summary>The picture as it was before it was first painted.</summary>
    Bitmap? FirstLoadTexture { get; }
}
