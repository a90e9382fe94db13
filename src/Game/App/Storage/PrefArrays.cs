/*
 * Turns typed arrays and single values into entries of whichever store TStore names. Most array
 * setters pass through SetValue and SaveBytes, and their getters through LoadBytes and GetValue,
 * which checks length and type byte before copying the elements out. Single vectors, rotations and
 * colours travel as float arrays through SetOne and GetOne. Bool arrays have a packed layout of
 * their own, and a single bool is a plain integer.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Game;

/// <summary>Where the arrays of a <see cref="PrefArrays{TStore}"/> are kept.</summary>
public interface IArrayStore
{
    /// <summary>
    /// Where false, a bool block without any flag bytes also counts as corrupt when read.
    /// </summary>
    static abstract bool AcceptsEmptyArrays { get; }
    static abstract bool Has(string key);
    static abstract string GetText(string key);
    static abstract void SetText(string key, string value);
    static abstract int GetInt(string key);
    static abstract void SetInt(string key, int value);
}

/// <summary>
/// Typed arrays, each under one key, as the Base64 text of a byte that names the type and the little-endian elements.
/// A block that doesn't fit is logged and reads as an empty array.
/// </summary>
public abstract class PrefArrays<TStore> where TStore : IArrayStore
{
    /// <summary>
    /// The numbers are stored as the first byte of each block, so reordering the members would make
    /// saved entries fail their type check.
    /// </summary>
    public enum ArrayType : byte { Float, Int32, Bool, String, Vector2, Vector3, Quaternion, Color }

    /// <summary>
    /// One type byte and four bytes of count.
    /// </summary>
    const int BoolHeader = 5;

    public static bool SetBool(string name, bool value)
    {
        TStore.SetInt(name, value ? 1 : 0);
        return true;
    }

    /// <summary>
    /// Any stored number but 1 reads as false.
    /// </summary>
    public static bool GetBool(string name, bool defaultValue = false) => TStore.Has(name) ? TStore.GetInt(name) == 1 : defaultValue;

    public static bool SetIntArray(string key, int[] array) => SetValue(key, array, ArrayType.Int32);
    public static bool SetFloatArray(string key, float[] array) => SetValue(key, array, ArrayType.Float);
    public static bool SetVector2Array(string key, Vector2[] array) => SetValue(key, array, ArrayType.Vector2);
    public static bool SetVector3Array(string key, Vector3[] array) => SetValue(key, array, ArrayType.Vector3);
    public static bool SetQuaternionArray(string key, Quaternion[] array) => SetValue(key, array, ArrayType.Quaternion);
    public static bool SetColorArray(string key, SKColorF[] array) => SetValue(key, array, ArrayType.Color);

    public static int[] GetIntArray(string key, int defaultValue = 0, int defaultSize = 0) => GetValue(key, ArrayType.Int32, defaultValue, defaultSize);
    public static float[] GetFloatArray(string key, float defaultValue = 0, int defaultSize = 0) => GetValue(key, ArrayType.Float, defaultValue, defaultSize);
    public static Vector2[] GetVector2Array(string key, Vector2 defaultValue = default, int defaultSize = 0) => GetValue(key, ArrayType.Vector2, defaultValue, defaultSize);
    public static Vector3[] GetVector3Array(string key, Vector3 defaultValue = default, int defaultSize = 0) => GetValue(key, ArrayType.Vector3, defaultValue, defaultSize);
    public static Quaternion[] GetQuaternionArray(string key, Quaternion defaultValue = default, int defaultSize = 0) => GetValue(key, ArrayType.Quaternion, defaultValue, defaultSize);
    public static SKColorF[] GetColorArray(string key, SKColorF defaultValue = default, int defaultSize = 0) => GetValue(key, ArrayType.Color, defaultValue, defaultSize);

    public static bool SetVector2(string key, Vector2 vector) => SetOne(key, vector);
    public static bool SetVector3(string key, Vector3 vector) => SetOne(key, vector);
    public static bool SetQuaternion(string key, Quaternion rotation) => SetOne(key, rotation);
    public static bool SetColor(string key, SKColorF color) => SetOne(key, color);

    public static Vector2 GetVector2(string key, Vector2 defaultValue = default) => GetOne(key, defaultValue, default);
    public static Vector3 GetVector3(string key, Vector3 defaultValue = default) => GetOne(key, defaultValue, default);
    public static Quaternion GetQuaternion(string key) => GetQuaternion(key, Quaternion.Identity);
    /// <summary>
    /// The default serves only a missing key; an entry that can't be read as four floats gives the
    /// identity.
    /// </summary>
    public static Quaternion GetQuaternion(string key, Quaternion defaultValue) => GetOne(key, defaultValue, Quaternion.Identity);
    public static SKColorF GetColor(string key, SKColorF defaultValue = default) => GetOne(key, defaultValue, default);

    /// <summary>The type byte, the count and eight flags a byte, the first one lowest.</summary>
    public static bool SetBoolArray(string key, bool[] boolArray)
    {
        if (IsRefused(key, boolArray, "bool"))
            return false;
        // Adding 7 rounds up to whole bytes: 10 flags need 17 / 8 = 2, so the block has 7 bytes.
        var block = new byte[BoolHeader + (boolArray.Length + 7) / 8];
        block[0] = (byte)ArrayType.Bool;
        BitConverter.TryWriteBytes(block.AsSpan(1), boolArray.Length);
        // Flag 9 lands in byte 5 + 1 = 6 as bit 1.
        for (var i = 0; i < boolArray.Length; i++)
            if (boolArray[i])
                block[BoolHeader + i / 8] |= (byte)(1 << i % 8);
        return SaveBytes(key, block);
    }

    public static bool[] GetBoolArray(string key, bool defaultValue = false, int defaultSize = 0)
    {
        if (!TStore.Has(key))
            return Filled(defaultValue, defaultSize);
        var block = LoadBytes(key);
        // Also makes sure that the four count bytes read below are there.
        if (block.Length < (TStore.AcceptsEmptyArrays ? BoolHeader : BoolHeader + 1))
            return Fail<bool>($"Corrupt preference file for {key}");
        if (block[0] != (byte)ArrayType.Bool)
            return Fail<bool>($"{key} is not a boolean array");
        // Keeps a damaged count inside the block: with 7 bytes at most 16 flags are read, and a
        // negative count gives none.
        var count = Math.Clamp(BitConverter.ToInt32(block, 1), 0, (block.Length - BoolHeader) * 8);
        return [.. Enumerable.Range(0, count).Select(i => (block[BoolHeader + i / 8] >> i % 8 & 1) == 1)];
    }

    public static void ShowArrayType(string key)
    {
        // An empty or undecodable entry logs nothing.
        if (LoadBytes(key) is [var type, ..])
            Log.Info($"{key} is a {(ArrayType)type} array");
    }

    /// <summary>
    /// Callers get an empty array for a bad entry, not the default they passed in.
    /// </summary>
    protected static T[] Fail<T>(string message)
    {
        Log.Error(message);
        return [];
    }

    /// <summary>
    /// Size 0, which the getters use unless told otherwise, gives an empty array; a negative size
    /// throws.
    /// </summary>
    protected static T[] Filled<T>(T value, int size)
    {
        var filled = new T[size];
        Array.Fill(filled, value);
        return filled;
    }

    /// <summary>
    /// The elements are copied as they lie in memory, so the field layout of T is part of the saved
    /// format. Three ints make 1 + 12 = 13 bytes.
    /// </summary>
    static bool SetValue<T>(string key, T[] array, ArrayType type) where T : unmanaged =>
        !IsRefused(key, array, type.ToString()) && SaveBytes(key, [(byte)type, .. MemoryMarshal.AsBytes(array)]);

    static T[] GetValue<T>(string key, ArrayType type, T defaultValue, int defaultSize) where T : unmanaged
    {
        if (!TStore.Has(key))
            return Filled(defaultValue, defaultSize);
        var block = LoadBytes(key);
        // What follows the type byte must be whole elements: for ints, 13 bytes hold three, while
        // 12 leave a remainder of 3 and are refused. A lone type byte passes as an empty array. As
        // length is checked first, an entry of another type may be reported as corrupt.
        if (block.Length == 0 || (block.Length - 1) % Unsafe.SizeOf<T>() != 0)
            return Fail<T>($"Corrupt preference file for {key}");
        if (block[0] != (byte)type)
            return Fail<T>($"{key} is not a {type} array");
        return [.. MemoryMarshal.Cast<byte, T>(block.AsSpan(1))];
    }

    /// <summary>
    /// The entry carries the Float type byte, so GetFloatArray can read it but the array getter of
    /// T can't.
    /// </summary>
    static bool SetOne<T>(string key, T value) where T : unmanaged =>
        SetFloatArray(key, [.. MemoryMarshal.Cast<T, float>(new ReadOnlySpan<T>(in value))]);

    static T GetOne<T>(string key, T defaultValue, T incomplete) where T : unmanaged
    {
        if (!TStore.Has(key))
            return defaultValue;
        // The cast drops an incomplete rest: two floats yield no Vector3, five yield one. A
        // corrupt entry arrives as an empty array and so ends in the incomplete value.
        var components = MemoryMarshal.Cast<float, T>(GetFloatArray(key));
        return components.Length > 0 ? components[0] : incomplete;
    }

    /// <summary>
    /// Logs the refusal itself, so setters only have to return false.
    /// </summary>
    static bool IsRefused(string key, Array array, string type)
    {
        if (TStore.AcceptsEmptyArrays || array.Length > 0)
            return false;
        Log.Error($"The {type} array cannot have 0 entries when setting {key}");
        return true;
    }

    static bool SaveBytes(string key, byte[] block)
    {
        TStore.SetText(key, Convert.ToBase64String(block));
        return true;
    }

    static byte[] LoadBytes(string key)
    {
        var text = TStore.GetText(key);
        // Base64 turns four characters into at most three bytes, so the text's length is always
        // room enough; the unused end is cut off.
        var block = new byte[text.Length];
        return Convert.TryFromBase64String(text, block, out var length) ? block[..length] : [];
    }
}
