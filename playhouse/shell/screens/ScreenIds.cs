/*
 * Gives each of the shell's common screens a fixed number and a name taken from its property.
 * ScreenInternalID.Show dispatches the number alone, so Exit.Show() sends just 6, and two screens
 * with one number couldn't be told apart by it. The name follows the property through nameof, so
 * renaming a property changes Name but not what is dispatched.
 */
namespace Playhouse.Shell;

/// <summary>The screens that every scene has.</summary>
public static class ScreenIds
{
    /// <summary>
    /// Built anew at each read, yet two reads are equal, because a record struct compares its
    /// number and name.
    /// </summary>
    public static ScreenInternalID ParentGate => new(1, nameof(ParentGate));
    public static ScreenInternalID ParentGateWithoutClose => new(2, nameof(ParentGateWithoutClose));
    public static ScreenInternalID RateGate => new(3, nameof(RateGate));
    public static ScreenInternalID StarRateGate => new(4, nameof(StarRateGate));
    public static ScreenInternalID ConnectionAlert => new(5, nameof(ConnectionAlert));
    public static ScreenInternalID Exit => new(6, nameof(Exit));
    public static ScreenInternalID Processing => new(7, nameof(Processing));
    public static ScreenInternalID DiskSpaceAlert => new(8, nameof(DiskSpaceAlert));
    public static ScreenInternalID StorageFull => new(9, nameof(StorageFull));
    public static ScreenInternalID Settings => new(10, nameof(Settings));
    public static ScreenInternalID Language => new(11, nameof(Language));
    public static ScreenInternalID ForParents => new(12, nameof(ForParents));
    public static ScreenInternalID PrivacyAlert => new(13, nameof(PrivacyAlert));
    public static ScreenInternalID PrivacyPolicy => new(14, nameof(PrivacyPolicy));
    public static ScreenInternalID Terms => new(15, nameof(Terms));
    public static ScreenInternalID Share => new(16, nameof(Share));
    public static ScreenInternalID PictureNotSaved => new(17, nameof(PictureNotSaved));
    public static ScreenInternalID DeleteWarning => new(18, nameof(DeleteWarning));
    public static ScreenInternalID Account => new(19, nameof(Account));
    public static ScreenInternalID AccountMessage => new(20, nameof(AccountMessage));
    /// <summary>
    /// A further id needs a number not used above, and not 0, which no screen has.
    /// </summary>
    public static ScreenInternalID MoreApps => new(21, nameof(MoreApps));
}
