namespace Playhouse.Core;

/// <summary>Named as the system names them, without "android.permission.".</summary>
public enum AndroidPermission
{
    ACCESS_COARSE_LOCATION,
    ACCESS_FINE_LOCATION,
    CAMERA,
    READ_EXTERNAL_STORAGE,
    RECORD_AUDIO,
    WRITE_EXTERNAL_STORAGE,
}
