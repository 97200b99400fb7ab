namespace Playhouse.Games.MagicSchool;

/// <summary>What happens to an element once it is out of the panel.</summary>
/// <param name="UniqeName">As in <see cref="BaseElement.GetUniqueName"/>.</param>
/// <param name="AnimationTrigger">The parameter of the raccoon's animator that begins its answer.</param>
/// <param name="ElementSprite">The picture that flies to the raccoon.</param>
public sealed record ScrollPanelelements(string UniqeName, string AnimationTrigger, Sprite ElementSprite);
