using System.Numerics;
using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Server;

/// <summary>A sum of each page of a data file. By these it is known whether any of its bytes isn't as it was written.</summary>
sealed class PageSums
{
    public const int PageSize = 4096;

    const int PagesAtOnce = 256;

    uint[] sums = [];

    /// <summary>Null when the file is missing, or isn't whole itself.</summary>
    public static PageSums? Read(string path)
    {
        if (!File.Exists(path))
            return null;
        var numbers = MemoryMarshal.Cast<byte, uint>(File.ReadAllBytes(path));
        return numbers is [.. var sums, var last] && last == Sum(MemoryMarshal.AsBytes(sums)) ? new() { sums = sums.ToArray() } : null;
    }

    public void Write(string path)
    {
        using var file = new FileStream(path, FileMode.Create);
        file.Write(MemoryMarshal.AsBytes<uint>(sums));
        file.Write(BitConverter.GetBytes(Sum(MemoryMarshal.AsBytes<uint>(sums))));
        file.Flush(flushToDisk: true);
    }

    /// <summary>Until they are written anew, nothing is known of the data file.</summary>
    public static void Clear(string path)
    {
        using var file = new FileStream(path, FileMode.Create);
        file.Flush(flushToDisk: true);
    }

    /// <param name="changed">Numbers of pages, from 1, among which there may be others; all when it is missing.</param>
    public void Take(SafeFileHandle data, IEnumerable<int>? changed = null)
    {
        var before = changed == null ? 0 : sums.Length;
        Array.Resize(ref sums, (int)(RandomAccess.GetLength(data) / PageSize));
        var page = new byte[PageSize];
        var isNew = Enumerable.Range(before + 1, Math.Max(0, sums.Length - before));
        foreach (var number in (changed ?? []).Where(number => number > 0 && number <= Math.Min(before, sums.Length)).Concat(isNew))
        {
            RandomAccess.Read(data, page, (long)(number - 1) * PageSize);
            sums[number - 1] = Sum(page);
        }
    }

    /// <summary>Whether the data is as it was written. While it is looked at it can be copied.</summary>
    public bool Fit(SafeFileHandle data, Stream? copy = null)
    {
        if (RandomAccess.GetLength(data) != (long)sums.Length * PageSize)
            return false;
        var pages = new byte[PagesAtOnce * PageSize];
        for (var first = 0; first < sums.Length; first += PagesAtOnce)
        {
            var count = Math.Min(PagesAtOnce, sums.Length - first);
            if (RandomAccess.Read(data, pages.AsSpan(0, count * PageSize), (long)first * PageSize) != count * PageSize)
                return false;
            for (var page = 0; page < count; page++)
                if (Sum(pages.AsSpan(page * PageSize, PageSize)) != sums[first + page])
                    return false;
            copy?.Write(pages, 0, count * PageSize);
        }
        return true;
    }

    public bool Fit(string data)
    {
        if (!File.Exists(data))
            return false;
        using var file = File.OpenHandle(data);
        return Fit(file);
    }

    public PageSums Clone() => new() { sums = [.. sums] };

    /// <summary>Also of an empty page it isn't 0.</summary>
    static uint Sum(ReadOnlySpan<byte> bytes)
    {
        var sum = uint.MaxValue;
        foreach (var part in MemoryMarshal.Cast<byte, ulong>(bytes))
            sum = BitOperations.Crc32C(sum, part);
        foreach (var rest in bytes[(bytes.Length / sizeof(ulong) * sizeof(ulong))..])
            sum = BitOperations.Crc32C(sum, rest);
        return ~sum;
    }
}
