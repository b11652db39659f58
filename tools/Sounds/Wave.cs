namespace Sounds;

/// <summary>A mono sound under construction.</summary>
internal sealed class Wave(double seconds)
{
    public const int Rate = 44100;

    public float[] Samples { get; } = new float[(int)(seconds * Rate)];

    /// <summary>Takes the edge off what is heard for an hour: the higher, the quieter.</summary>
    public static float[] Soften(float[] samples)
    {
        const double From = 3500;
        double share = 1 - Math.Exp(-2 * Math.PI * From / Rate), value = 0;
        return Array.ConvertAll(samples, sample => (float)(value += share * (sample - value)));
    }

    /// <summary>Lets it begin and end in silence. A sudden edge clicks.</summary>
    public static float[] Fade(float[] samples, double @in, double @out)
    {
        for (int i = 0; i < samples.Length; i++)
            samples[i] *= (float)Math.Min(1, Math.Min(i / (@in * Rate), (samples.Length - 1 - i) / (@out * Rate)));
        return samples;
    }

    /// <summary>Adds a soft mallet or whistle: the pitch glides from one frequency to another while the sound dies away.</summary>
    /// <param name="partials">Pairs of a multiple of the pitch and its loudness.</param>
    public Wave Tone(double at, double length, double from, double to, double loud, params double[] partials)
    {
        double phase = 0;
        int start = (int)(at * Rate), count = (int)(length * Rate);
        for (int i = 0; i < count && start + i < Samples.Length; i++)
        {
            double t = i / (double)count, rise = Math.Min(1, i / (0.004 * Rate)), fall = Math.Exp(-5 * t) * (1 - t);
            phase += 2 * Math.PI * from * Math.Pow(to / from, t) / Rate;
            double wave = Math.Sin(phase);
            for (int p = 0; p + 1 < partials.Length; p += 2)
                wave += partials[p + 1] * Math.Exp(-9 * t) * Math.Sin(phase * partials[p]);
            Samples[start + i] += (float)(loud * rise * fall * wave);
        }
        return this;
    }

    /// <summary>Adds a breath of air: noise through a band that moves from one frequency to another, swelling and fading.</summary>
    public Wave Air(double at, double length, double from, double to, double loud, double width = 0.5)
    {
        // The same noise each time, so that an unchanged sound stays the same file.
        var random = new Random(7);
        double low = 0, band = 0;
        int start = (int)(at * Rate), count = (int)(length * Rate);
        for (int i = 0; i < count && start + i < Samples.Length; i++)
        {
            double t = i / (double)count, f = 2 * Math.Sin(Math.PI * from * Math.Pow(to / from, t) / Rate);
            low += f * band;
            band += f * (random.NextDouble() * 2 - 1 - low - width * band);
            Samples[start + i] += (float)(loud * Math.Pow(Math.Sin(Math.PI * Math.Sqrt(t)), 2) * band);
        }
        return this;
    }
}
