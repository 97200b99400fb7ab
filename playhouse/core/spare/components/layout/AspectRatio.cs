/*
 * Tells 4:3 screens from the rest for AspectDependedObjects.
 */
namespace Playhouse.Core;

public enum AspectRatio
{
    AspectOthers = 0,
    Aspect_4by3 = 1,
}
