namespace Playhouse.Services;

/// <summary>The columns of the service's event table. They are sent by these names.</summary>
public enum DoruzColumns
{
    param_time_0, param_time_1, param_time_2, param_time_3, param_time_4, param_time_5,

    param_int_0, param_int_1, param_int_2, param_int_3, param_int_4,
    param_int_5, param_int_6, param_int_7, param_int_8, param_int_9,

    param_float_0, param_float_1, param_float_2, param_float_3, param_float_4,
    param_float_5, param_float_6, param_float_7, param_float_8, param_float_9,

    param_str_0, param_str_1, param_str_2, param_str_3, param_str_4,
    param_str_5, param_str_6, param_str_7, param_str_8, param_str_9,
}
