/*
 * Hands out the toggle that the group has chosen, or null without one.
 */
namespace Playhouse.Core;

public static class ToggleGroupExtension
{
    public static Toggle? GetActive(this ToggleGroup group) => group.Chosen;
}
